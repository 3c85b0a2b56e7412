import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { Alert } from '@/core/feedback/Alert'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { SheetRow } from '../SheetRow'

type Props = {
  sheet: Sheet
  /** Whether the user has an exchange key, without which there is nothing to draw a card from. */
  isExistExchange: boolean
  handleShareLink: () => void
}

/** The two ways to show the own profile to others. */
export function ProfileShareModal({ sheet, isExistExchange, handleShareLink }: Props) {
  const { colors } = useAppTheme()

  const openCard = () => {
    sheet.close()
    if (isExistExchange) {
      sendEvent('ProfileShareModal__share_card')
      return navigate(SCREEN.Share)
    }
    Alert.show({
      pageName: 'ProfileMine_sns_no_exchange',
      type: 'optional',
      title: getMessage('Profile.ProfileMenuContainer.sns.block.title'),
      message: getMessage('Profile.ProfileMenuContainer.sns.block.dsc'),
      optionalButton: {
        type: 'column',
        confirmText: getMessage('Profile.ProfileMenuContainer.sns.block.confirm'),
        confirmTextStyle: { color: colors.Primary_Shade },
        onPress: () => navigate(SCREEN.ApiList),
      },
    })
  }
  const shareLink = () => {
    sheet.close()
    handleShareLink()
  }

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="ProfileShare"
      title={getMessage('Profile.ProfileShare.title')}
      contentStyle={styles.content}
    >
      <SheetRow text={getMessage('Profile.ProfileShare.snsCard')} onPress={openCard} />
      <SheetRow text={getMessage('Profile.ProfileShare.copyLink')} onPress={shareLink} />
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({ content: { paddingBottom: 20 } })
