import { useState } from 'react'
import type { UserPrivacy } from '@/core/profiles/profile'
import type { MePreferences } from '@/core/session/me'
import { Look } from '@/ui/gallery/Look'
import { useBottomSheetModal, type Sheet } from '@/ui/shared/bottomSheets'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AppearanceModal } from './AppearanceModal'
import { FollowPrivacyModal } from './FollowPrivacyModal'
import { LanguageModal } from './LanguageModal'
import { LeagueJoinModal } from './LeagueJoinModal'
import { PrivacyModal } from './PrivacyModal'

const Opener = ({ text, sheet }: { text: string; sheet: Sheet }) => (
  <ZelButton type="border" text={text} onPress={() => sheet.open()} />
)

export function Gallery() {
  const appearance = useBottomSheetModal()
  const ofWidget = useBottomSheetModal()
  const language = useBottomSheetModal()
  const privacy = useBottomSheetModal()
  const league = useBottomSheetModal()
  const follows = useBottomSheetModal()
  const [theme, setTheme] = useState('dark')
  const [level, setLevel] = useState<UserPrivacy>(3)
  const [preferences, setPreferences] = useState<MePreferences>({ rank_share_enabled: null })
  const change = (changed: MePreferences) => setPreferences({ ...preferences, ...changed })
  return (
    <>
      <Look name="appearance, of the app and of a widget">
        <Opener text="Appearance" sheet={appearance} />
        <AppearanceModal sheet={appearance} />
        <Opener text={`Widget: ${theme}`} sheet={ofWidget} />
        <AppearanceModal sheet={ofWidget} widgetTheme={theme} setWidgetTheme={setTheme} />
      </Look>
      <Look name="language">
        <Opener text="Language" sheet={language} />
        <LanguageModal sheet={language} />
      </Look>
      <Look name="privacy from Spy Mode, league participation and following never set">
        <Opener text={`Privacy: ${level}`} sheet={privacy} />
        <PrivacyModal sheet={privacy} privacy_level={level} mutateMePrivacy={setLevel} />
        <Opener text={`League: ${preferences.auto_join_league}`} sheet={league} />
        <LeagueJoinModal
          isKnown
          sheet={league}
          auto_join_league={preferences.auto_join_league}
          mutateMePreference={change}
        />
        <Opener text={`Following: ${preferences.rank_share_enabled}`} sheet={follows} />
        <FollowPrivacyModal
          sheet={follows}
          follow_privacy={preferences.rank_share_enabled}
          mutateMePreference={change}
        />
      </Look>
    </>
  )
}
