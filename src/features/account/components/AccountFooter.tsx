/*
 * Draws the foot of a screen: links to switch account and sign out, or one link to sign in, and
 * below them icons for three outside channels. The isLogin flag alone picks the set of links. A
 * press sends its event first and then acts, so the event records the press and not its outcome.
 * The account switcher is rendered next to the signed-in links and opened through a ref, so it is
 * there only while they are.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openWeb } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { useLanguage } from '@/i18n/language'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { useSignOut } from '../lib/useSignOut'
import { AccountSwitcher } from './AccountSwitcher'

/** Changes who is signed in, and leads to the service's channels elsewhere. */
export function AccountFooter({ isLogin }: { isLogin: boolean }) {
  return (
    <View style={styles.footer}>
      {isLogin ? <SignedInLinks /> : <SignInLink />}
      <Channels />
    </View>
  )
}

/**
 * A component of its own, so that the switcher's ref and the sign-out hook are set up only for a
 * signed-in user.
 */
function SignedInLinks() {
  const switcher = useRef<BottomSheetModal>(null)
  const askToSignOut = useSignOut()

  // The sheet is opened by a call on its ref, not by state. If it is not mounted, the ref is null
  // and the press does no more than send the event.
  const openSwitcher = () => {
    sendEvent('account__footer_switch_account_pressed')
    switcher.current?.present()
  }
  const signOut = () => {
    sendEvent('account__footer_logOut_pressed')
    askToSignOut()
  }

  return (
    <>
      <View style={styles.links}>
        <FooterLink
          text={getMessage('Account.Account.title.switchAccount')}
          onPress={openSwitcher}
        />
        <FooterLink text={getMessage('Account.Account.title.signOut')} onPress={signOut} />
      </View>
      <AccountSwitcher ref={switcher} />
    </>
  )
}

function SignInLink() {
  const signIn = () => {
    sendEvent('account__footer_sign_in_pressed')
    navigate(SCREEN.Login)
  }
  return <FooterLink text={getMessage('Account.Account.title.signinRegister')} onPress={signIn} />
}

/**
 * The colour comes last in the style array, so it wins over one that the typography may bring.
 */
function FooterLink({ text, onPress }: { text: string; onPress: () => void }) {
  const { colors, typography } = useAppTheme()
  return (
    <Pressable hitSlop={5} activeOpacity={0.6} onPress={onPress} style={styles.link}>
      <Text style={[typography.bodySmall, styles.underlined, { color: colors.Gray02 }]}>
        {text}
      </Text>
    </Pressable>
  )
}

/**
 * The name does three jobs: React key, spoken label and, in lower case, part of the event.
 * Telegram gives account__footer_sns_telegram_pressed, so renaming a channel also renames its
 * event.
 */
type Channel = { name: string; icon: IconName; address: string }

function Channels() {
  const { language } = useLanguage()
  const { colors } = useAppTheme()
  const { x, telegram, discord } = serviceLinks
  // Built on each render because the Telegram address follows the language. An empty language
  // takes the English address.
  const channels: Channel[] = [
    { name: 'X', icon: 'x-logo', address: x },
    { name: 'Telegram', icon: 'telegram-logo', address: telegram[language || 'en'] },
    { name: 'Discord', icon: 'discord-logo', address: discord },
  ]
  const open = ({ name, address }: Channel) => {
    sendEvent(`account__footer_sns_${name.toLowerCase()}_pressed`)
    void openWeb(address)
  }
  return (
    <View style={styles.links}>
      {channels.map(channel => (
        <Pressable
          key={channel.name}
          role="link"
          hitSlop={12}
          activeOpacity={0.6}
          aria-label={channel.name}
          onPress={() => open(channel)}
        >
          <Icon name={channel.icon} size={20} color={colors.Gray02} />
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  // At the end of the screen, also when little stands above it.
  footer: { marginTop: 'auto', alignItems: 'center', gap: spacing.spacing_15 },
  links: { flexDirection: 'row', justifyContent: 'center', gap: spacing.spacing_30 },
  link: { height: 34, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
})
