import type { ReactNode } from 'react'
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
import { useAppColorSettings } from '@/core/theme/useAppTheme'
import { getMessage, getMessageOr } from '@/i18n/getMessage'
import { getLanguageName, useLanguage } from '@/i18n/language'
import { CurrencyModal } from '@/ui/CurrencyModal/CurrencyModal'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { AppearanceModal } from './AppearanceModal'
import { FollowPrivacyModal } from './FollowPrivacyModal'
import { LanguageModal } from './LanguageModal'
import { LeagueJoinModal } from './LeagueJoinModal'
import { PrivacyModal } from './PrivacyModal'

export type Setting =
  | 'language'
  | 'currency'
  | 'appearance'
  | 'notifications'
  | 'privacy'
  | 'follow_privacy'
  | 'leagueParticipation'

type SettingRow = {
  setting: Setting
  title: string
  /** How it is set, where that is known. */
  value?: string
  /** A change of it is being saved. */
  isLoading?: boolean
  onPress: () => void
}

/**
 * The settings of the app and of the account, for whoever lists them: how each is set, and the way to change
 * it. The sheets have to be drawn beside the rows.
 */
export function useSettingRows(me: MeRecord | undefined, logPress: (setting: Setting) => void) {
  const ofDevice = useDeviceRows()
  const ofAccount = useAccountRows(me)
  const rows = [...ofDevice.rows, ...ofAccount.rows].map(row => ({
    ...row,
    onPress() {
      logPress(row.setting)
      row.onPress()
    },
  }))
  return {
    rows,
    sheets: (
      <>
        {ofDevice.sheets}
        {ofAccount.sheets}
      </>
    ),
  }
}

type Rows = { rows: SettingRow[]; sheets: ReactNode }

function useDeviceRows(): Rows {
  const { language } = useLanguage()
  const { currency } = useCurrency()
  const theme = useAppColorSettings()
  const languages = useBottomSheetModal()
  const currencies = useBottomSheetModal()
  const appearances = useBottomSheetModal()
  return {
    rows: [
      {
        setting: 'language',
        title: getMessage('Settings.Settings.language.title'),
        value: getLanguageName(language) ?? getMessage('Settings.Settings.language.type.system'),
        onPress: languages.open,
      },
      {
        setting: 'currency',
        title: getMessage('Settings.Settings.currency.title'),
        value: currency.symbol,
        onPress: currencies.open,
      },
      {
        setting: 'appearance',
        title: getMessage('Settings.Settings.appearance.title'),
        // What is stored may be anything.
        value: getMessageOr(`Settings.Settings.appearance.type.${theme}`),
        onPress: appearances.open,
      },
    ],
    sheets: (
      <>
        <LanguageModal sheet={languages} />
        <CurrencyModal sheet={currencies} />
        <AppearanceModal sheet={appearances} />
      </>
    ),
  }
}

/** For what only an account has: whoever isn't signed in finds the log-in. */
const signedIn = (open: () => void) => () => (signedInId() ? open() : navigate(SCREEN.Login))

function useAccountRows(me?: MeRecord): Rows {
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
  const isKnown = Boolean(me?.id)
  const valueOf = (text: string) => (isKnown ? text : undefined)
  const followText = getMessage(
    `SettingsAccount.SettingsAccount.followPrivacy.${isOn(rank_share_enabled) ? 'open' : 'private'}`,
  )
  const leagueText = getMessage(
    `SettingsAccount.SettingsAccount.joinLeague.type.${isOn(auto_join_league) ? 'automatic' : 'manual'}`,
  )
  return {
    rows: [
      {
        setting: 'notifications',
        title: getMessage('Settings.Settings.notification.title'),
        onPress: signedIn(() => navigate(SCREEN.SettingsNotification)),
      },
      {
        setting: 'privacy',
        title: getMessage('SettingsAccount.SettingsAccount.privacy.title'),
        value: valueOf(getMessageOr(`constants.privacy_${privacy_level ?? 0}`)),
        isLoading: isPrivacyUnderWay,
        onPress: signedIn(privacy.open),
      },
      {
        setting: 'follow_privacy',
        title: getMessage('SettingsAccount.SettingsAccount.followPrivacy.title'),
        value: rank_share_enabled === null ? undefined : valueOf(followText),
        isLoading: isFollowPrivacyUnderWay,
        onPress: signedIn(followPrivacy.open),
      },
      {
        setting: 'leagueParticipation',
        title: getMessage('SettingsAccount.SettingsAccount.joinLeague.title'),
        value: valueOf(leagueText),
        isLoading: isLeagueUnderWay,
        onPress: signedIn(leagues.open),
      },
    ],
    sheets: (
      <>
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
          isKnown={isKnown}
          auto_join_league={auto_join_league}
          mutateMePreference={mutateMePreference}
        />
      </>
    ),
  }
}
