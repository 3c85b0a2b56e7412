/*
 * Closes the account tab with the links that change who is signed in and with icons for three
 * outside channels. For a signed-in user the shared SignedInLinks does the work and is handed the
 * page name and both texts; otherwise the local sign-in link stands there. The presses handled
 * here send their event before they navigate or open an address.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openWeb } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { FooterLink } from '@/features/settings/shared/accounts/FooterLink'
import { SignedInLinks } from '@/features/settings/shared/accounts/SignedInLinks'
import { getMessage } from '@/i18n/getMessage'
import { useLanguage } from '@/i18n/language'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'

/** Changes who is signed in, and leads to the service's channels elsewhere. */
export function AccountFooter({ isLogin }: { isLogin: boolean }) {
  return (
    <View style={styles.footer}>
      {isLogin ? (
        <SignedInLinks
          page="account"
          switchText={getMessage('Account.Account.title.switchAccount')}
          signOutText={getMessage('Account.Account.title.signOut')}
        />
      ) : (
        <SignInLink />
      )}
      <Channels />
    </View>
  )
}

/**
 * Used only while nobody is signed in. The event goes out before the login screen opens, so it
 * also counts visitors who turn back there.
 */
function SignInLink() {
  const signIn = () => {
    sendEvent('account__footer_sign_in_pressed')
    navigate(SCREEN.Login)
  }
  return <FooterLink text={getMessage('Account.Account.title.signinRegister')} onPress={signIn} />
}

/**
 * The name is React key, spoken label and part of the event in one, so it has to be unique among
 * the channels.
 */
type Channel = { name: string; icon: IconName; address: string }

function Channels() {
  const { language } = useLanguage()
  const { colors } = useAppTheme()
  const { x, telegram, discord } = serviceLinks
  // The Telegram address is looked up by language, so serviceLinks needs an entry for each
  // language. The other two addresses are the same for all.
  const channels: Channel[] = [
    { name: 'X', icon: 'x-logo', address: x },
    { name: 'Telegram', icon: 'telegram-logo', address: telegram[language] },
    { name: 'Discord', icon: 'discord-logo', address: discord },
  ]
  // Discord, for example, sends account__footer_sns_discord_pressed.
  const open = ({ name, address }: Channel) => {
    sendEvent(`account__footer_sns_${name.toLowerCase()}_pressed`)
    void openWeb(address)
  }
  // The icons carry no text, so the label is what a screen reader has to go by.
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
})
