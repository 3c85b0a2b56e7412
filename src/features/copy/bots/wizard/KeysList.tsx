import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useExchange } from '@/core/exchanges/exchanges'
import { navigate } from '@/core/navigation/navigation'
import type { Load } from '@/core/query/useLoad'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { ApiIPsUpdateModal } from '@/features/apikeys/shared/ApiIPsUpdateModal'
import type { LeaderPortfolio } from '@/features/copy/leaders/api/leader'
import type { KeyToChoose } from '@/features/copy/shared/queries/unreadKeys'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import type { CopierKey } from '../api/copierKeys'
import { KeyInfoModal } from './KeyInfoModal'
import { KeyItem } from './KeyItem'
import { inOrderFor } from './keyVerdict'

type Props = {
  leader: LeaderPortfolio
  /** The leader's. */
  exchange: string
  load: Load<KeyToChoose<CopierKey>[]>
  selectedId?: string
  /** Absent while the choice stands. */
  onSelect?: (id: string) => void
}

/** The user's keys to choose from. */
export function KeysList({ leader, exchange, load, selectedId, onSelect }: Props) {
  const infoSheet = useBottomSheetModal()
  const addressSheet = useBottomSheetModal<string>()

  const select = ({ id, status, trade_permission }: CopierKey) => {
    onSelect?.(id)
    sendEvent('start_copy__item', { status, permission: trade_permission })
  }
  return (
    <>
      <Loaded load={load} placeholder={<Loading isLoading />}>
        {keys =>
          keys.length === 0 ? (
            <NoKey exchange={exchange} />
          ) : (
            <View role="radiogroup" style={styles.keys}>
              {inOrderFor(exchange, keys).map(key => (
                <KeyItem
                  key={key.id}
                  apiKey={key}
                  leader={leader}
                  isSelected={key.id === selectedId}
                  onSelect={onSelect && (() => select(key))}
                  onFixedIpMissing={infoSheet.open}
                  onRefreshed={load.refetch}
                />
              ))}
            </View>
          )
        }
      </Loaded>
      <KeyInfoModal
        sheet={infoSheet}
        exchange={exchange}
        onUpdate={() => addressSheet.open(exchange)}
      />
      <ApiIPsUpdateModal sheet={addressSheet} />
    </>
  )
}

function NoKey({ exchange }: { exchange: string }) {
  const { colors } = useAppTheme()
  const name = useExchange(exchange)?.display_name ?? exchange
  return (
    <Pressable
      onPress={() => navigate(SCREEN.ApiList)}
      underlayColor={colors.Gray07}
      style={[styles.noKey, { backgroundColor: colors.Gray08 }]}
    >
      <Text color="Gray02" style={styles.centred}>
        {getMessage('StartCopy.StartCopy.selectApiKey.empty.title', { exchange: name })}
      </Text>
      <Text font="bodyMedium1_Bold" color="Primary_Shade">
        {getMessage('StartCopy.StartCopy.selectApiKey.addBtn.title').trim()}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  keys: { gap: spacing.spacing_10 },
  noKey: {
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_20,
    borderRadius: rounded.radius_05,
  },
  centred: { textAlign: 'center' },
})
