import { Alert } from '@/core/feedback/Alert'
import { rememberUser } from '@/core/session/currentUser'
import { useLogout } from '@/core/session/signInOut'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'

/** Signs the current user out, once they say yes, and starts over on the leaderboard. */
export function useSignOut() {
  const { colors } = useAppTheme()
  const { onLogout } = useLogout()

  return () => {
    const isSameUser = rememberUser()
    Alert.show({
      pageName: 'settings__sign_out',
      type: 'optional',
      title: getMessage('SettingsAccount.SettingsAccount.signOut.alert.title'),
      message: getMessage('SettingsAccount.SettingsAccount.signOut.alert.desc'),
      optionalButton: {
        confirmText: getMessage('SettingsAccount.SettingsAccount.signOut.alert.signOut'),
        confirmTextStyle: { color: colors.Red_Shade },
        onPress() {
          if (isSameUser()) onLogout()
        },
      },
    })
  }
}
