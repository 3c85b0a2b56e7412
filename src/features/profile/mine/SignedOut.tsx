import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { DevSetting } from './DevSetting'

const PICTURE = 60

/** What the tab has for somebody who isn't signed in. */
export function SignedOut() {
  const { colors } = useAppTheme()
  const logIn = () => {
    sendEvent('profile__login')
    navigate(SCREEN.Login)
  }
  return (
    <View style={styles.screen}>
      <View style={[styles.picture, { backgroundColor: colors.Primary_Tint01 }]}>
        <Icon name="chart-pie-slice" size={PICTURE / 2} color={colors.Primary} filled />
      </View>
      <Text color="Gray02" style={styles.text}>
        {getMessage('Profile.Profile.not_login.desc')}
      </Text>
      <ZelButton
        type="primary"
        heightSize="middle"
        widthSize="content"
        text={getMessage('Profile.Profile.not_login.btn')}
        onPress={logIn}
        containerStyle={styles.button}
      />
      <DevSetting />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_20,
    padding: spacing.spacing_20,
  },
  picture: {
    width: PICTURE,
    height: PICTURE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rounded.radius_full,
  },
  text: { textAlign: 'center' },
  button: { minWidth: 90 },
})
