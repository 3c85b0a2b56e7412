/*
 * Shows a button to the developer settings when no profile is there, developer mode is on and the
 * chosen server isn't the production one. In all other cases it draws nothing.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useDeveloper } from '@/core/http/developer'
import { navigate } from '@/core/navigation/navigation'
import type { UserProfile } from '@/core/profiles/profile'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** The way back for a developer whose other server shows no profile. */
export function DevSetting({ myProfile }: { myProfile?: UserProfile }) {
  // A server type that isn't set counts as production and hides the card.
  const { enableDeveloperMode, apiEndPointType = 'production' } = useDeveloper()
  // A profile that is still loading is missing too, so the card may show until it arrives.
  if (myProfile || !enableDeveloperMode || apiEndPointType === 'production') return null
  return (
    <View style={styles.card}>
      <Text font="bodySmall" color="Gray02" style={styles.text}>
        {getMessage('Profile.ProfileMine.DevMode.title')}
      </Text>
      <ZelButton
        type="primary"
        heightSize="small"
        widthSize="content"
        text={getMessage('Profile.ProfileMine.DevMode.button.title')}
        onPress={() => navigate(SCREEN.SettingsDeveloper)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.spacing_10, padding: spacing.spacing_20 },
  text: { textAlign: 'center' },
})
