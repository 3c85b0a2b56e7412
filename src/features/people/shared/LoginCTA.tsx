import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { withOpacity } from '@/core/theme/withOpacity'
import { getMessage } from '@/i18n/getMessage'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

const BAND = 77

/** How much of a screen's lower edge the invitation covers: its content ends above that. */
export const LOGIN_CTA_HEIGHT = 186

/** Invites a guest to sign in. It lies over the lower edge of a screen. */
export function LoginCTA() {
  const { colors } = useAppTheme()
  return (
    <View style={styles.place}>
      <LinearGradient
        colors={[withOpacity(colors.Background, '00'), colors.Background]}
        locations={[0, 0.7]}
        style={styles.band}
      />
      <View style={[styles.block, { backgroundColor: colors.Background }]}>
        <View style={[phoneWide, styles.content]}>
          <Text font="display2" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
            {getMessage('Profile.Guest.CTA.title')}
          </Text>
          <ZelButton
            type="primary"
            text={getMessage('Profile.Guest.CTA.btn')}
            onPress={() => navigate(SCREEN.Login)}
          />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  band: { height: BAND, pointerEvents: 'none' },
  block: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_20 },
  content: { gap: spacing.spacing_15 },
  title: { textAlign: 'center' },
})
