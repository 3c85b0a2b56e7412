/*
 * Draws the card of one key over a pressable ground that opens the details. The content above lets
 * presses fall through to that ground, except where a button takes them. Two flags of the key
 * steer the rest: is_active decides on the border colour and the balance, while is_first_time
 * hides the details button and the findings. The callbacks come from the list and are handed on to
 * KeyFindings unchanged.
 */
import { StyleSheet, View } from 'react-native'
import { shortAddress } from '@/core/display/utilities'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { KeyStateBadge } from '../shared/KeyStateBadge'
import { useKeyBalance } from '../shared/useKeyBalance'
import { KeyFindings, type KeyActions } from './KeyFindings'

/** One key of the user: its state, what is wrong with it, and what mends that. */
export function ApiListItem({ item, ...actions }: { item: ApiKeyRecord } & KeyActions) {
  const { colors } = useAppTheme()
  const exchange = useExchange(item.exchange)
  // Uses || and not ??, so that an empty name gives way to the display name too. If there is no
  // exchange record either, the name is empty, and the label of the ground falls back to
  // item.exchange.
  const name = item.name || exchange?.display_name || ''
  const openDetail = () => actions.openDetailModal(item)
  const details = getMessage('ApiList.ApiListItem.details')
  // The foot of the card has three outcomes: a first-time key that is active shows Connecting, a
  // first-time key that isn't active shows nothing, and any other key shows its findings.
  return (
    <View
      style={[
        styles.card,
        {
          borderColor: item.is_active ? colors.Gray06 : colors.Red,
          backgroundColor: colors.Background,
        },
      ]}
    >
      {/* The card as a whole is pressed on this; whatever else takes a press lies over it. */}
      <Pressable
        focusInside
        aria-label={`${name || item.exchange} ${shortAddress(item.api_key, 4)}`}
        underlayColor={colors.Gray08}
        onPress={openDetail}
        style={styles.ground}
      />
      <View style={styles.row}>
        <View style={[styles.row, styles.silent, styles.fill]}>
          <KeyStateBadge apiKey={item} />
          <View style={styles.fill}>
            <Text font="bodyMedium1_Bold" numberOfLines={1}>
              {name}
            </Text>
            <Text font="caption1" color="Gray03">
              {shortAddress(item.api_key, 4)}
            </Text>
          </View>
        </View>
        {!item.is_first_time && (
          <ZelButton
            type="fill"
            heightSize="small"
            text={details}
            aria-label={`${details} ${name}`}
            rightIcon={<Icon name="gear" size={12} />}
            onPress={openDetail}
          />
        )}
      </View>
      <View style={[styles.row, styles.silent, styles.between]}>
        <ExchangeTag exchange={item.exchange} iconStyle={styles.icon} />
        {item.is_active && <Balance keyId={item.key_id} />}
      </View>
      {item.is_first_time ? (
        item.is_active && <Connecting />
      ) : (
        <KeyFindings item={item} {...actions} />
      )}
    </View>
  )
}

/**
 * A component of its own, so that useKeyBalance runs only for active keys; within ApiListItem the
 * hook couldn't stand behind a condition.
 */
function Balance({ keyId }: { keyId: string }) {
  const balance = useKeyBalance(keyId)
  return (
    <View screenReaderFocusable style={[styles.row, styles.balance]}>
      <Text font="caption1" color="Gray03">
        {getMessage('ApiList.ApiListItem.balance.title')}
      </Text>
      <Text weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
        {balance}
      </Text>
    </View>
  )
}

/**
 * Takes no presses itself, so a press on it reaches the ground and opens the details. A first-time
 * key has no details button, which leaves the ground as the way there.
 */
function Connecting() {
  const { colors } = useAppTheme()
  return (
    <View
      style={[styles.row, styles.silent, styles.box, { backgroundColor: colors.Primary_Tint01 }]}
    >
      <Loading isLoading size={16} />
      <Text font="bodySmall" color="Primary_Shade" style={styles.fill}>
        {getMessage('ApiList.ApiListItem.connecting.text')}
      </Text>
    </View>
  )
}

/**
 * row is box-none: its own area lets presses through, but a button inside it still gets them.
 * silent shuts out the children as well, and it must come after row in a style array, because the
 * later pointerEvents wins. overflow clips the ground to the rounded corners, and tabular-nums
 * gives all digits the same width, so that a changing balance doesn't shift about.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_10,
    overflow: 'hidden',
  },
  ground: StyleSheet.absoluteFill,
  silent: { pointerEvents: 'none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    pointerEvents: 'box-none',
  },
  fill: { flex: 1 },
  between: { justifyContent: 'space-between' },
  balance: { flexShrink: 1, gap: spacing.spacing_05, marginLeft: 'auto' },
  figure: { flexShrink: 1, fontVariant: ['tabular-nums'] },
  icon: { width: 20, height: 20 },
  box: { padding: spacing.spacing_10, borderRadius: rounded.radius_05 },
})
