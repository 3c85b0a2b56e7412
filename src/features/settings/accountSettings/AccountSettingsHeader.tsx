import { StyleSheet, View } from 'react-native'
import type { MeRecord } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { RoundFlag } from '@/features/people/shared/RoundFlag'
import { ProfileThumbnailEditor } from '@/features/profile/shared/ProfileThumbnailEditor'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AccountMemoModal } from './AccountMemoModal'
import { editProfile } from './editProfile'
import { StatusPreview } from './StatusPreview'

/** How others see the user. */
export function AccountSettingsHeader({ me }: { me?: MeRecord }) {
  const memo = useBottomSheetModal()

  const viewAll = () => {
    sendEvent('accountEditProfile__header_view_all_btn_pressed')
    memo.open()
  }

  return (
    <View style={styles.header}>
      <ProfileThumbnailEditor me={me} />
      <View style={styles.texts}>
        <View style={styles.line}>
          {me ? (
            <Text font="bodyTitle" style={styles.name}>
              {me.name}
            </Text>
          ) : (
            <Shimmer width={120} height={16} style={styles.noName} />
          )}
          <RoundFlag flags={me?.flags} size={16} />
        </View>
        {me?.status ? <StatusPreview status={me.status} onViewAll={viewAll} /> : null}
      </View>
      <ZelButton
        type="border"
        heightSize="small"
        widthSize="content"
        leftIcon={<Icon name="pencil-simple" size={14} />}
        text={getMessage('AccountSettings.header.edit')}
        onPress={editProfile}
      />
      <AccountMemoModal
        sheet={memo}
        id={me?.id}
        name={me?.name}
        thumbnail={me?.thumbnail}
        status={me?.status}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: spacing.spacing_15,
    paddingTop: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
  },
  texts: { alignSelf: 'stretch', alignItems: 'center', gap: spacing.spacing_05 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    maxWidth: '100%',
  },
  name: { flexShrink: 1, minWidth: 0, textAlign: 'center' },
  noName: { marginVertical: 3, borderRadius: rounded.radius_05 },
})
