/*
 * Draws the trading statistics, when the profile has any, and a button that leads to the list of
 * keys. The profile comes from useMyProfile, so the parent has nothing to pass.
 */
import { View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useMyProfile } from '@/core/session/useMyProfile'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { ProfileStatistics } from '@/features/portfolio/shared/statistics/ProfileStatistics'
import { getMessage } from '@/i18n/getMessage'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** Beneath the keys: how the user trades, and the way to another key. */
export function MyProfileFooter() {
  const { myProfile } = useMyProfile()
  // Covers a profile that hasn't come yet, one without summaries and one whose list of them is
  // empty.
  if (!myProfile?.key_summary?.length) return null
  const connect = () => {
    sendEvent('profile_mine__footer_connect_api')
    navigate(SCREEN.ApiList)
  }
  return (
    <View>
      {myProfile.analytics && <ProfileStatistics analytics={myProfile.analytics} />}
      <ZelButton
        type="primary"
        text={getMessage('Profile.Footer.connect.exchange')}
        onPress={connect}
        containerStyle={{ margin: spacing.spacing_20, marginBottom: spacing.spacing_30 }}
      />
    </View>
  )
}
