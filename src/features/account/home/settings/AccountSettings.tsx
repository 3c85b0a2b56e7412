import { SCREEN } from '@/app/routes'
import { useCurrency } from '@/core/display/currencies'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { isOn, type MeRecord } from '@/core/session/me'
import {
  useIsPreferenceUnderWay,
  useIsPrivacyUnderWay,
  useUpdateMePreference,
  useUpdatePrivacy,
} from '@/core/session/useUpdateMePreference'
import { sendEvent } from '@/core/telemetry/events'
import { useAppColorSettings } from '@/core/theme/useAppTheme'
import { AppearanceModal } from '@/features/settings/shared/AppearanceModal'
import { FollowPrivacyModal } from '@/features/settings/shared/FollowPrivacyModal'
import { LanguageModal } from '@/features/settings/shared/LanguageModal'
import { LeagueJoinModal } from '@/features/settings/shared/LeagueJoinModal'
import { PrivacyModal } from '@/features/settings/shared/PrivacyModal'
import { SettingsSection } from '@/features/settings/shared/SettingsSection'
import { getMessage, getMessageOr } from '@/i18n/getMessage'
import { getLanguageName, useLanguage } from '@/i18n/language'
import { CurrencyModal } from '@/ui/CurrencyModal/CurrencyModal'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { AccountListItem } from '../../shared/AccountListItem'

/** How the app and the account are set, with the sheet that changes each. */
export const AccountSettings = ({ me }: { me?: MeRecord }) => (
  <SettingsSection title={getMessage('Account.Account.title.settings')}>
    <OfDevice />
    <OfAccount me={me} />
  </SettingsSection>
)

/** A row whose press is logged under its name. */
const opens = (name: string, open: () => void) => () => {
  sendEvent(`account__settings_${name}_pressed`)
  open()
}

/** The same for what only an account has. */
const opensSignedIn = (name: string, open: () => void) =>
  opens(name, () => (signedInId() ? open() : navigate(SCREEN.Login)))

function OfDevice() {
  const { language } = useLanguage()
  const { currency } = useCurrency()
  const theme = useAppColorSettings()
  const languages = useBottomSheetModal()
  const currencies = useBottomSheetModal()
  const appearances = useBottomSheetModal()
  return (
    <>
      <AccountListItem
        title={getMessage('Settings.Settings.language.title')}
        value={getLanguageName(language) ?? getMessage('Settings.Settings.language.type.system')}
        onPress={opens('language', languages.open)}
      />
      <AccountListItem
        title={getMessage('Settings.Settings.currency.title')}
        value={currency.symbol}
        onPress={opens('currency', currencies.open)}
      />
      <AccountListItem
        title={getMessage('Settings.Settings.appearance.title')}
        value={getMessage(`Settings.Settings.appearance.type.${theme}`)}
        onPress={opens('appearance', appearances.open)}
      />
      <LanguageModal sheet={languages} />
      <CurrencyModal sheet={currencies} />
      <AppearanceModal sheet={appearances} />
    </>
  )
}

function OfAccount({ me }: { me?: MeRecord }) {
  const { mutateMePrivacy } = useUpdatePrivacy()
  const { mutateMePreference } = useUpdateMePreference()
  const isPrivacyUnderWay = useIsPrivacyUnderWay()
  const isFollowPrivacyUnderWay = useIsPreferenceUnderWay('rank_share_enabled')
  const isLeagueUnderWay = useIsPreferenceUnderWay('auto_join_league')
  const privacy = useBottomSheetModal()
  const followPrivacy = useBottomSheetModal()
  const leagues = useBottomSheetModal()

  // Nobody's settings are told before they are known: an empty answer has no id either.
  const { privacy_level, preferences: { rank_share_enabled, auto_join_league } = {} } = me ?? {}
  const valueOf = (text: string) => (me?.id ? text : undefined)
  const followText = getMessage(
    `SettingsAccount.SettingsAccount.followPrivacy.${isOn(rank_share_enabled) ? 'open' : 'private'}`,
  )
  return (
    <>
      <AccountListItem
        title={getMessage('Settings.Settings.notification.title')}
        onPress={opensSignedIn('notifications', () => navigate(SCREEN.SettingsNotification))}
      />
      <AccountListItem
        title={getMessage('SettingsAccount.SettingsAccount.privacy.title')}
        value={valueOf(getMessageOr(`constants.privacy_${privacy_level ?? 0}`))}
        isLoading={isPrivacyUnderWay}
        onPress={opensSignedIn('privacy', privacy.open)}
      />
      <AccountListItem
        title={getMessage('SettingsAccount.SettingsAccount.followPrivacy.title')}
        value={rank_share_enabled === null ? undefined : valueOf(followText)}
        isLoading={isFollowPrivacyUnderWay}
        onPress={opensSignedIn('follow_privacy', followPrivacy.open)}
      />
      <AccountListItem
        title={getMessage('SettingsAccount.SettingsAccount.joinLeague.title')}
        value={valueOf(
          getMessage(
            `SettingsAccount.SettingsAccount.joinLeague.type.${isOn(auto_join_league) ? 'automatic' : 'manual'}`,
          ),
        )}
        isLoading={isLeagueUnderWay}
        onPress={opensSignedIn('leagueParticipation', leagues.open)}
      />
      <PrivacyModal
        sheet={privacy}
        privacy_level={privacy_level}
        mutateMePrivacy={mutateMePrivacy}
      />
      <FollowPrivacyModal
        sheet={followPrivacy}
        follow_privacy={rank_share_enabled}
        mutateMePreference={mutateMePreference}
      />
      <LeagueJoinModal
        sheet={leagues}
        auto_join_league={auto_join_league}
        mutateMePreference={mutateMePreference}
      />
    </>
  )
}
