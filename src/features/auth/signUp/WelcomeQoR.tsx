import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { MainTabs, type ScreenProps, type TabName } from '@/app/routes'
import { navigationResetWithScreen } from '@/core/navigation/navigation'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { LiText } from '@/ui/LiText/LiText'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { WelcomeDrawing } from './WelcomeDrawing'

const tips = ['Auth.WelcomeQoR.tip1', 'Auth.WelcomeQoR.tip2', 'Auth.WelcomeQoR.tip3'] as const

/** The end of a registration: to an exchange, or to the traders. */
export function WelcomeQoR({ navigation }: ScreenProps<'WelcomeQoR'>) {
  const styles = useThemeStyleSheet(createStyles)
  const { top } = useSafeAreaInsets()
  useLogEnterPage('Welcome Quillorn')
  useNoWayBack(navigation)

  const leaveTo = (tab: TabName, name: string) => () => {
    sendEvent(`login_email__welcome_nav_${name}_btn_pressed`)
    navigationResetWithScreen(tab)
  }

  return (
    <ScrollView>
      <View style={[styles.top, { paddingTop: top + spacing.spacing_50 }]}>
        <Text font="display2" color="White" style={styles.centred}>
          {getMessage('Auth.WelcomeQoR.title')}
        </Text>
        <Text font="bodyMedium1" color="White" style={styles.centred}>
          {getMessage('Auth.WelcomeQoR.desc')}
        </Text>
        <WelcomeDrawing />
      </View>
      <View style={styles.content}>
        <Text font="display3">{getMessage('Auth.WelcomeQoR.subTitle')}</Text>
        <Text font="bodyMedium1">{getMessage('Auth.WelcomeQoR.tips.title')}</Text>
        {tips.map(tip => (
          <LiText key={tip} text={getMessage(tip)} font="bodyMedium1" />
        ))}
        <View style={styles.buttons}>
          <ZelButton
            type="primary"
            text={getMessage('Auth.WelcomeQoR.button.connect.api.title')}
            onPress={leaveTo(MainTabs.Profile, 'profile')}
          />
          <ZelButton
            type="fill"
            text={getMessage('Auth.WelcomeQoR.button.checkOut.qor.title')}
            onPress={leaveTo(MainTabs.Leaderboard, 'leaderboard')}
          />
        </View>
      </View>
    </ScrollView>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    top: {
      alignItems: 'center',
      gap: spacing.spacing_10,
      paddingHorizontal: spacing.spacing_20,
      backgroundColor: colors.Primary,
    },
    centred: { textAlign: 'center' },
    content: { ...phoneWide, gap: spacing.spacing_10, padding: spacing.spacing_20 },
    buttons: { gap: spacing.spacing_10, marginTop: spacing.spacing_20 },
  })
