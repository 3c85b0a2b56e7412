import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import type { CopiableLeaderKey } from '@/features/copy/leaders/api/leader'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetList } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { useCopiableLeaders } from '../../queries/copiableLeaders'
import { LeaderItem } from './LeaderItem'

/** Offers the exchange accounts with which somebody can be copied. They are there before it opens. */
export function LeaderCopiableBotsModal({ sheet, userId }: { sheet: Sheet; userId: string }) {
  const leaders = useCopiableLeaders(userId)

  const open = ({ id, copy_lead_name, all_time_profit }: CopiableLeaderKey) => {
    sheet.close()
    navigate(SCREEN.CopyLeader, { id })
    sendEvent('leader_copiable_bots__item', { id, name: copy_lead_name, profit: all_time_profit })
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Leader copiable bots"
      isBarVisible
      snapPoints={['60%', '90%']}
    >
      <SheetList
        data={leaders.data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <LeaderItem leader={item} onPress={() => open(item)} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text font="display3">
              {getMessage('Profile.LeaderCopybotsModal.LeaderCopybotsModal.title')}
            </Text>
            <Text color="Gray02">
              {getMessage('Profile.LeaderCopybotsModal.LeaderCopybotsModal.desc')}
            </Text>
            <Loaded load={leaders} placeholder={<Loading isLoading />}>
              {() => null}
            </Loaded>
          </View>
        }
        refreshControl={
          <RefreshControl refreshing={false} onRefresh={() => void leaders.refetch()} />
        }
        contentContainerStyle={styles.list}
      />
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  head: { gap: spacing.spacing_05, paddingBottom: spacing.spacing_10 },
  list: { gap: spacing.spacing_10, padding: spacing.spacing_20 },
})
