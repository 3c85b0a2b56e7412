/*
 * Draws the invitation to one of two roles as a tinted card holding a picture, an optional
 * heading, a text and at most one button. The role looks up its background, button colour, text
 * keys and telemetry event in one table, so the parts of a banner can't disagree. `needsExchange`
 * wins over `onStart`; with neither of them the card ends after the text. The placeholder fills
 * the same card with shimmering bars, which keeps picture, padding and colour in place when the
 * real banner takes over.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { MainTabs, SCREEN } from '@/app/routes'
import { useAllExchanges } from '@/core/exchanges/exchanges'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { RolePicture, type Role } from '../shared/RolePicture'

/**
 * `as const` keeps the literal strings, so `ground` can index the theme's colours and a misspelt
 * colour fails to compile. `texts` is only the front part of a key, to which the components below
 * add the rest.
 */
const looks = {
  copier: {
    ground: 'Blue_Tint02',
    button: 'blue',
    texts: 'CopyTrading.CopyTradingPromotion',
    event: 'copyTrading_tap__trading_banner_connect_exchanges_btn_pressed',
  },
  leader: {
    ground: 'Brown_Tint02',
    button: 'brown',
    texts: 'CopyTrading.CopyLeadingPromotion',
    event: 'copyTrading_tap__leading_banner_connect_exchanges_btn_pressed',
  },
} as const

type CardProps = { role: Role; children: ReactNode }

/**
 * Shared by the banner and its placeholder, so a change to the frame reaches both. The picture
 * comes first, whatever the children are.
 */
function Card({ role, children }: CardProps) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.card, { backgroundColor: colors[looks[role].ground] }]}>
      <RolePicture role={role} />
      {children}
    </View>
  )
}

type Props = {
  role: Role
  title?: string
  /** May hold markup. */
  text: string
  /** Begins with the role. It is left out while the user can't. */
  onStart?: () => void
  /** Takes the place of `onStart` for whoever has no exchange yet. */
  needsExchange?: boolean
}

/** Invites the user to one of the two roles, or tells what it still takes. */
export function RoleBanner({ role, title = '', text, onStart, needsExchange = false }: Props) {
  // For a leader the start button's key becomes
  // `CopyTrading.CopyLeadingPromotion.banner.start.btn`, so both roles need the same set of keys
  // below their prefix.
  const { button, texts } = looks[role]
  return (
    <Card role={role}>
      {title !== '' && (
        <Text
          role="heading"
          aria-level={2}
          font="bodyTitle"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.text}
        >
          {title}
        </Text>
      )}
      <TagStyleText font="bodyMedium1" color="Gray01" style={styles.text}>
        {text}
      </TagStyleText>
      {needsExchange && <ConnectExchange role={role} />}
      {!needsExchange && onStart && (
        <ZelButton
          type={button}
          heightSize="middle"
          text={getMessage(`${texts}.banner.start.btn`)}
          onPress={onStart}
          containerStyle={styles.button}
        />
      )}
    </Card>
  )
}

/**
 * A component of its own, so that the exchanges are read only where a banner needs one to be
 * connected.
 */
function ConnectExchange({ role }: { role: Role }) {
  const { exchanges } = useAllExchanges()
  const { button, texts, event } = looks[role]
  const connect = () => {
    sendEvent(event)
    // With `initial: false` React Navigation keeps the first screen of the nested navigator
    // beneath the list of keys, so that going back leads there. Without it the list would itself
    // be the bottom of that stack if the tab hadn't been opened before.
    navigate(MainTabs.Profile, { screen: SCREEN.ApiList, initial: false })
  }
  // Can be empty, for instance when no exchange is known. The caption then goes together with the
  // logos, while the button stays.
  const supported = exchanges.filter(exchange => exchange.is_copybot_allowed)
  return (
    <>
      <ZelButton
        type={button}
        heightSize="middle"
        text={getMessage(`${texts}.banner.connect.btn`)}
        onPress={connect}
        containerStyle={styles.button}
      />
      {supported.length > 0 && (
        <View style={styles.exchanges}>
          <Text font="caption1" color="Gray02">
            {getMessage(`${texts}.support.exchange`)}
          </Text>
          {supported.map(({ name }) => (
            <ExchangeLogo key={name} exchange={name} iconStyle={styles.logo} />
          ))}
        </View>
      )}
    </>
  )
}

/** Stands where a banner will be. */
export const RoleBannerPlaceholder = ({ role }: { role: Role }) => (
  <Card role={role}>
    <Shimmer width="90%" height={16} style={styles.shape} />
    <Shimmer width="60%" height={16} style={styles.shape} />
    <Shimmer width="100%" height={44} style={styles.shape} />
  </Card>
)

/**
 * The card centres its children, which would shrink a button to its label; `alignSelf: 'stretch'`
 * on the button gives it the full width again.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacing.spacing_15,
    padding: spacing.spacing_20,
    borderRadius: rounded.radius_10,
  },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
  exchanges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_05,
  },
  logo: { width: 16, height: 16, marginRight: 0 },
  shape: { borderRadius: rounded.radius_05 },
})
