import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { AccountSwitcher } from './AccountSwitcher'
import { FooterLink } from './FooterLink'
import { useSignOut } from './useSignOut'

type Props = {
  /** Where the links stand, in the names of their events. */
  page: 'account' | 'accountEditProfile'
  switchText: string
  signOutText: string
}

/** Another account, or none: the end of every page about the current one. */
export function SignedInLinks({ page, switchText, signOutText }: Props) {
  const switcher = useBottomSheetModal()
  const askToSignOut = useSignOut()

  const openSwitcher = () => {
    sendEvent(`${page}__footer_switch_account_pressed`)
    switcher.open()
  }
  const signOut = () => {
    sendEvent(`${page}__footer_logOut_pressed`)
    askToSignOut()
  }

  return (
    <>
      <View style={styles.links}>
        <FooterLink text={switchText} onPress={openSwitcher} />
        <FooterLink text={signOutText} onPress={signOut} />
      </View>
      <AccountSwitcher sheet={switcher} />
    </>
  )
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', justifyContent: 'center', gap: spacing.spacing_30 },
})
