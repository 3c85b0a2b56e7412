import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useIsPreferenceUnderWay } from '@/core/session/useUpdateMePreference'
import { sendEvent } from '@/core/telemetry/events'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage, getMessageOr } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { DeleteAccountModal } from '../deleteAccount/DeleteAccountModal'
import { AccountListItem } from '../shared/AccountListItem'
import { SettingsSection } from '../shared/SettingsSection'
import { EveningMarketingModal, MarketingModal, type ConsentProps } from './MarketingModal'

type Props = ConsentProps<'ads_msg_enabled'> & ConsentProps<'ads_msg_night_enabled'>

/** What the user has agreed to, whom they have blocked, and the end of the account. */
export function AccountSettingsSettings({
  ads_msg_enabled,
  ads_msg_night_enabled,
  mutateMePreference,
}: Props) {
  const marketing = useBottomSheetModal()
  const eveningMarketing = useBottomSheetModal()
  const deletion = useBottomSheetModal()
  const isMarketingUnderWay = useIsPreferenceUnderWay('ads_msg_enabled')
  const isEveningMarketingUnderWay = useIsPreferenceUnderWay('ads_msg_night_enabled')

  const openMarketing = () => {
    sendEvent('accountEditProfile__settings_marketing_pressed')
    marketing.open()
  }
  const openEveningMarketing = () => {
    sendEvent('accountEditProfile__settings_eveningMarketing_pressed')
    eveningMarketing.open()
  }
  const openBlocked = () => {
    sendEvent('accountEditProfile__settings_blockUser_pressed')
    navigate(SCREEN.SettingsBlockUserList)
  }
  const openDeletion = () => {
    sendEvent('accountEditProfile__settings_delete_pressed')
    deletion.open()
  }

  return (
    <SettingsSection title={getMessage('AccountSettings.title.setting')}>
      <AccountListItem
        title={getMessage('SettingsAccount.SettingsOthers.marketing.title')}
        value={getMessageOr(`constants.ads_msg_enabled_${Number(ads_msg_enabled)}`)}
        isLoading={isMarketingUnderWay}
        onPress={openMarketing}
      />
      {/* In Korea the night needs a consent of its own. */}
      {currentLanguageCode() === 'ko' && (
        <AccountListItem
          title={getMessage('SettingsAccount.SettingsOthers.eveningMarketing.title')}
          value={getMessageOr(`constants.ads_msg_night_enabled_${Number(ads_msg_night_enabled)}`)}
          isLoading={isEveningMarketingUnderWay}
          onPress={openEveningMarketing}
        />
      )}
      <AccountListItem
        title={getMessage('SettingsAccount.SettingsAccount.blockAccounts.title')}
        onPress={openBlocked}
      />
      <AccountListItem
        title={getMessage('SettingsAccount.SettingsOthers.deleteAccount.title')}
        onPress={openDeletion}
      />
      <MarketingModal
        sheet={marketing}
        ads_msg_enabled={ads_msg_enabled}
        mutateMePreference={mutateMePreference}
      />
      <EveningMarketingModal
        sheet={eveningMarketing}
        ads_msg_night_enabled={ads_msg_night_enabled}
        mutateMePreference={mutateMePreference}
      />
      <DeleteAccountModal sheet={deletion} />
    </SettingsSection>
  )
}
