/*
 * Draws six shortcuts as tiles that wrap, three of them with a number for what waits there.
 * AccountMenu gathers the numbers from the user record, the key warnings and a shared cell, and
 * AccountMenuItem handles the press. A press sends its event first and then either runs the tile's
 * own handler or leads to the login screen. The handlers given to the tiles can therefore count on
 * a signed-in user.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenName } from '@/app/routes'
import { supportMessenger } from '@/core/device/supportMessenger'
import { getIsOverTimeDays } from '@/core/display/dates'
import { navigate } from '@/core/navigation/navigation'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { supportAlertCountKey } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { note, useIsNoted } from '@/core/storage/notes'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getApiWarningCount } from '@/features/apikeys/shared/keyWarnings'
import { usePaymentPage } from '@/features/copy/shared/usePaymentPage'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { useHelpPress } from '@/ui/shared/useHelpPress'
import { useOverTime } from '@/ui/shared/useOverTime'
import { Text } from '@/ui/Text/Text'
import { ZelBadge } from '@/ui/ZelBadge/ZelBadge'

const SIZE = 24
/**
 * How many days an account counts as new for the badge on the referral tile.
 */
const NEW_FOR_DAYS = 3

/** Shortcuts into the user's own areas, with what waits there. */
export function AccountMenu({ me = {} }: { me?: MeRecord }) {
  // The defaults cover a user who has not loaded yet: no invoices wait, and the missing id keeps
  // isNewcomer false.
  const { id, created_at = 0, keys, pending_invoices = 0, used_referral_code } = me
  const userId = useSignedInId()
  const supportCount = useCell(supportAlertCountKey)
  // The user's id is part of the key, so each account on the device has its own note of having
  // seen the referrals.
  const referralsKey = `referral_${userId}`
  const hasSeenReferrals = useIsNoted(referralsKey)
  const { openPaymentPage, isOpening } = usePaymentPage()
  const warningCount = getApiWarningCount({ id, keys })
  const isNew = useOverTime(() => !getIsOverTimeDays(created_at, NEW_FOR_DAYS))
  // All three must hold: a loaded user, no referral code used, and an account that is still new.
  // One made two days ago without a code qualifies, one made five days ago does not.
  const isNewcomer = Boolean(id) && !used_referral_code && isNew

  // Returns a handler, so open(SCREEN.Market) in the markup navigates at the press and not during
  // render.
  const open = (screen: ScreenName) => () => navigate(screen)
  // The note takes the badge off the tile for good. As the tile calls this only for a signed-in
  // user, a press by a visitor leaves no note.
  const openReferrals = () => {
    note(referralsKey)
    navigate(SCREEN.ReferralList)
  }

  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} font="bodyTitle">
        {getMessage('Account.Account.title.menu')}
      </Text>
      <View style={styles.items}>
        <AccountMenuItem
          name="exchange"
          event="exchanges"
          count={warningCount}
          onPress={open(SCREEN.ApiList)}
        >
          <Count icon="key" count={warningCount} />
        </AccountMenuItem>
        <AccountMenuItem
          name="invoice"
          event="invoice"
          count={pending_invoices}
          onPress={open(SCREEN.InvoiceList)}
        >
          <Count icon="receipt" count={pending_invoices} />
        </AccountMenuItem>
        <AccountMenuItem name="referral" event="referral" onPress={openReferrals}>
          {isNewcomer && !hasSeenReferrals ? (
            <ZelBadge type="small" size={SQUARE} SVG={<Icon name="users" size={SIZE} />} />
          ) : (
            <Icon name="users" size={SIZE} />
          )}
        </AccountMenuItem>
        <AccountMenuItem
          name="wallet"
          event="wallet"
          onPress={() => void openPaymentPage('account/wallet')}
        >
          {isOpening ? <Loading isLoading size={SIZE} /> : <Icon name="credit-card" size={SIZE} />}
        </AccountMenuItem>
        <AccountMenuItem name="market" event="market" onPress={open(SCREEN.Market)}>
          <Icon name="bell" size={SIZE} />
        </AccountMenuItem>
        <AccountMenuItem
          name="support"
          event="contactUs"
          count={supportCount}
          onPress={supportMessenger.present}
        >
          <Count icon="headset" count={supportCount} />
        </AccountMenuItem>
      </View>
      <Divider />
    </View>
  )
}

/**
 * AccountMenu above reads this only when it renders, after the whole module has run. BESIDE
 * spreads it while the module loads, so it has to stay above that.
 */
const SQUARE = { width: SIZE, height: SIZE }

/** Clear of the icon and of the word below. */
const BESIDE = { ...SQUARE, extraSpaceVer: -4, extraSpaceHor: 4 }

/**
 * Passes a count of 0 on as it is and leaves it to ZelBadge what to show for it.
 */
const Count = ({ icon, count }: { icon: IconName; count: number }) => (
  <ZelBadge position="bottom" size={BESIDE} count={count} SVG={<Icon name={icon} size={SIZE} />} />
)

/**
 * Text and event are named apart because they can differ: the support tile reads its text under
 * support but sends account__menu_contactUs_pressed.
 */
type ItemProps = {
  /** Ends the key of its text. */
  name: MessageKeyIn<'Account.Account.menu'>
  /** Stands in its event. */
  event: string
  /** What the event tells, for an entry that has a badge with a number. */
  count?: number
  /**
   * Called only when somebody is signed in, so it needs no check of its own.
   */
  onPress: () => void
  /** The icon. */
  children: ReactNode
}

/** One shortcut. Each needs an account. */
function AccountMenuItem({ name, event, count, onPress, children }: ItemProps) {
  // The event goes out before the sign-in check, so presses by visitors are counted too. A count
  // of 0 is sent as badge_count 0, while a tile without a count, such as market, sends no values.
  const press = () => {
    sendEvent(
      `account__menu_${event}_pressed`,
      count === undefined ? undefined : { badge_count: count },
    )
    if (signedInId()) onPress()
    else navigate(SCREEN.Login)
  }
  // The tile takes both its press handler and its busy state from this hook, and press itself is
  // never attached directly.
  const help = useHelpPress(press)
  // The loading sign has the same size as the icon it replaces, so the text below does not move.
  return (
    <Pressable
      activeOpacity={0.6}
      onPress={help.onPress}
      aria-busy={help.isOpening}
      style={styles.item}
    >
      {help.isOpening ? <Loading isLoading size={SIZE} /> : children}
      <Text numberOfLines={1} adjustsFontSizeToFit font="caption1" style={styles.name}>
        {getMessage(`Account.Account.menu.${name}`)}
      </Text>
    </Pressable>
  )
}

/**
 * Stretching the name gives it the tile's full width of 64, the measure against which a long word
 * is shrunk to fit on one line.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.spacing_15 },
  items: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing_20 },
  item: { alignItems: 'center', gap: spacing.spacing_07, width: 64 },
  name: { alignSelf: 'stretch', textAlign: 'center' },
})
