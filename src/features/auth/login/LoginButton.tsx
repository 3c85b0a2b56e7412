import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { NetworkLogo } from '@/ui/NetworkLogo/NetworkLogo'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { AppleIcon } from './AppleIcon'
import { useSignInStart, type SignInMethod } from './useSignInStart'

const ICON = 20
const exchangeIcon = { width: ICON, height: ICON, marginRight: 0 }

const exchangeLogo = (exchange: string) => (
  <ExchangeLogo exchange={exchange} iconStyle={exchangeIcon} alt="" />
)

/** The names stay as they are in every language. */
const methods: Record<SignInMethod, { social: string; icon: ReactNode }> = {
  google: { social: 'Google', icon: <NetworkLogo network="gmail" size={ICON} /> },
  binance: { social: 'Binance', icon: exchangeLogo('binance') },
  okex: { social: 'OKX', icon: exchangeLogo('okex') },
  email: { social: 'Email', icon: <NetworkLogo network="email" size={ICON} /> },
  apple: { social: 'Apple', icon: <AppleIcon size={ICON} /> },
  kakao: { social: 'Kakao', icon: <NetworkLogo network="kakaotalk" size={ICON} /> },
  coinbase: { social: 'Coinbase', icon: <NetworkLogo network="coinbase" size={ICON} /> },
  facebook: { social: 'Facebook', icon: <NetworkLogo network="facebook" size={ICON} /> },
}

type Props = { type: SignInMethod; iconStyle?: StyleProp<ViewStyle> }

/** One way to sign in. */
export function LoginButton({ type, iconStyle }: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { icon, social } = methods[type]
  const onPress = useSignInStart(type, social)
  return (
    <Pressable onPress={onPress} underlayColor={theme.colors.Gray07} style={styles.button}>
      <View style={[styles.icon, iconStyle]}>{icon}</View>
      <Text style={styles.title}>{getMessage('Auth.Login.social.button.title', { social })}</Text>
    </Pressable>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 50,
      paddingHorizontal: spacing.spacing_15,
      borderWidth: 1,
      borderColor: colors.Gray06,
      borderRadius: rounded.radius_05,
    },
    icon: { width: ICON, alignItems: 'center' },
    // As much room on the right as the icon takes on the left.
    title: {
      ...typography.bodyMedium1_Bold,
      flex: 1,
      marginHorizontal: spacing.spacing_10,
      paddingRight: ICON,
      textAlign: 'center',
    },
  })
