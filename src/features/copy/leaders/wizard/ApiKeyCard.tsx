/*
 * Draws one key as a radio card, coloured by whether it is chosen and whether anything speaks
 * against it. The reasons come from `reasonsAgainst`, and validity is just their absence, so
 * badge, colours and the lower part of the card can't disagree. Selection belongs to the parent:
 * the card gets `isSelected` and reports a press through `onSelect`.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { shortAddress } from '@/core/display/utilities'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, getMessageOr } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import type { LeaderJoinKey } from '../api/leader'
import { reasonsAgainst } from './keyVerdict'

/**
 * The fields of the key are spread among the props; the component takes out the two that concern
 * the choice and treats the rest as the key.
 */
type Props = LeaderJoinKey & { isSelected: boolean; onSelect: () => void }

/** One of the user's keys, and what speaks against its leading. */
export function ApiKeyCard({ isSelected, onSelect, ...key }: Props) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  // Worked out anew on each render from the key alone, so a key that changes changes its verdict
  // at once.
  const reasons = reasonsAgainst(key)
  const isValid = reasons.length === 0
  // Looked up by exchange: for `okx` the message key ends in `requirements.okx`. The text appears
  // only on a card that is both chosen and valid.
  const requirements = getMessageOr(`LeaderCreate.ApiKeyCard.requirements.${key.exchange}`)
  // An invalid key can still be chosen, and is then framed in red rather than in the primary
  // colour.
  const chosen = isValid
    ? { border: colors.Primary, ground: colors.Primary_Tint02, pressed: colors.Primary_Tint03 }
    : { border: colors.Red, ground: colors.Red_Tint02, pressed: colors.Red_Tint03 }
  // Unchosen cards share one grey look whatever their verdict; there only the badge and the
  // reasons tell an invalid key from a valid one.
  const look = isSelected
    ? chosen
    : { border: colors.Gray06, ground: colors.Background, pressed: colors.Gray07 }

  // The card stays pressable when the key is invalid, so whoever holds the list has to check
  // validity before going on. Each reason is also its own React key, which counts on the reasons
  // being distinct; they are trimmed only for display.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onSelect}
      underlayColor={look.pressed}
      style={[styles.card, { borderColor: look.border, backgroundColor: look.ground }]}
    >
      <View style={styles.row}>
        <ZelTextBadge
          text={getMessage(`LeaderCreate.ApiKeyCard.status.${isValid ? 'valid' : 'invalid'}`)}
          containerStyle={{ backgroundColor: isValid ? colors.Primary_Tint03 : colors.Red_Tint03 }}
          textStyle={{ color: isValid ? colors.Primary_Shade : colors.Red_Shade }}
        />
        <Text weight="bold" numberOfLines={1} style={styles.shrink}>
          {key.name || getMessage('LeaderCreate.ApiKeyCard.empty.name')}
        </Text>
        <Text font="bodySmall" color="Gray03" numberOfLines={1} style={styles.right}>
          {shortAddress(key.access_key, 4)}
        </Text>
      </View>
      <View style={styles.row}>
        <ExchangeTag exchange={key.exchange} iconStyle={styles.icon} />
        <Text color="Gray02" style={styles.right}>
          {getMessage('LeaderCreate.ApiKeyCard.balance.title')}
        </Text>
        <Text weight="bold">{displayBalance(currency, key.current_balance)}</Text>
      </View>
      {isSelected && isValid && requirements ? (
        <>
          <Divider />
          <Text font="bodySmall" color="Gray02">
            {requirements}
          </Text>
        </>
      ) : null}
      {!isValid && (
        <View style={[styles.reasons, { backgroundColor: colors.Red_Tint01 }]}>
          {reasons.map(reason => (
            <Text key={reason} font="bodySmall" color="Red_Shade">
              {reason.trim()}
            </Text>
          ))}
        </View>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_07 },
  shrink: { flexShrink: 1 },
  right: { flexShrink: 0, marginLeft: 'auto' },
  icon: { width: 20, height: 20 },
  reasons: {
    gap: spacing.spacing_03,
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_05,
  },
})
