import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import type { Figure } from '@/core/display/decimals'
import { displayBalance } from '@/core/display/money'
import { shortAddress } from '@/core/display/utilities'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import type { KeyToChoose } from './queries/unreadKeys'

const verdictTexts = {
  valid: 'LeaderCreate.ApiKeyCard.status.valid',
  invalid: 'LeaderCreate.ApiKeyCard.status.invalid',
  connecting: 'ApiList.ApiListItem.type.connecting',
} as const

type Verdict = keyof typeof verdictTexts

type Props = {
  apiKey: KeyToChoose<{
    id: string
    name?: string
    access_key: string
    current_balance: Figure
  }>
  /** In place of the exchange's logo and display name. */
  exchange?: ReactNode
  verdict: Verdict
  /** What speaks against the key, in words. */
  reasons: readonly string[]
  isSelected: boolean
  /** Absent while the choice stands. */
  onSelect?: () => void
  /** Mends what the reasons tell of. */
  remedy?: ReactNode
  /** What else there is to know. It may be pressed by itself. */
  children?: ReactNode
}

/** One of the user's keys, to choose from, and whether it will do. */
export function ApiKeyCard({
  apiKey,
  exchange = <ExchangeTag exchange={apiKey.exchange} iconStyle={styles.icon} />,
  verdict,
  reasons,
  isSelected,
  onSelect,
  remedy,
  children,
}: Props) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const isValid = verdict !== 'invalid'
  const chosen = isValid
    ? { border: colors.Primary, ground: colors.Primary_Tint02, pressed: colors.Primary_Tint03 }
    : { border: colors.Red, ground: colors.Red_Tint02, pressed: colors.Red_Tint03 }
  const look = isSelected
    ? chosen
    : { border: colors.Gray06, ground: colors.Background, pressed: colors.Gray07 }

  return (
    <View style={[styles.card, { borderColor: look.border, backgroundColor: look.ground }]}>
      <View>
        <Pressable
          role="radio"
          focusInside
          aria-checked={isSelected}
          disabled={!onSelect}
          onPress={onSelect}
          underlayColor={look.pressed}
          style={styles.content}
        >
          <View style={styles.row}>
            <ZelTextBadge
              text={getMessage(verdictTexts[verdict])}
              containerStyle={{
                backgroundColor: isValid ? colors.Primary_Tint03 : colors.Red_Tint03,
              }}
              textStyle={{ color: isValid ? colors.Primary_Shade : colors.Red_Shade }}
            />
            <Text weight="bold" numberOfLines={1} style={styles.shrink}>
              {apiKey.name || getMessage('LeaderCreate.ApiKeyCard.empty.name')}
            </Text>
            <Text font="bodySmall" color="Gray03" numberOfLines={1} style={styles.right}>
              {shortAddress(apiKey.access_key, 4)}
            </Text>
          </View>
          <View style={styles.row}>
            {exchange}
            {apiKey.unread !== 'inactive' && (
              <>
                <Text color="Gray02" style={styles.right}>
                  {getMessage('LeaderCreate.ApiKeyCard.balance.title')}
                </Text>
                <Text weight="bold">
                  {apiKey.unread ? '-' : displayBalance(currency, apiKey.current_balance)}
                </Text>
              </>
            )}
          </View>
          {reasons.length > 0 && (
            <View
              style={[
                styles.reasons,
                { backgroundColor: isValid ? colors.Primary_Tint01 : colors.Red_Tint01 },
                Boolean(remedy) && styles.aboveRemedy,
              ]}
            >
              {reasons.map(reason => (
                <Text key={reason} font="bodySmall" color={isValid ? 'Primary_Shade' : 'Red_Shade'}>
                  {reason.trim()}
                </Text>
              ))}
            </View>
          )}
        </Pressable>
        {/* Over the row, not in it: a button must hold no other one. */}
        {remedy ? <View style={styles.remedy}>{remedy}</View> : null}
      </View>
      {children ? <View style={styles.more}>{children}</View> : null}
    </View>
  )
}

const REMEDY_HEIGHT = 34

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: rounded.radius_05, overflow: 'hidden' },
  content: { gap: spacing.spacing_10, padding: spacing.spacing_15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_07 },
  shrink: { flexShrink: 1 },
  right: { flexShrink: 0, marginLeft: 'auto' },
  icon: { width: 20, height: 20 },
  reasons: {
    gap: spacing.spacing_03,
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_05,
  },
  aboveRemedy: { paddingBottom: REMEDY_HEIGHT },
  more: { paddingHorizontal: spacing.spacing_15, paddingBottom: spacing.spacing_15 },
  remedy: {
    position: 'absolute',
    right: spacing.spacing_15 + spacing.spacing_10,
    bottom: spacing.spacing_15,
    height: REMEDY_HEIGHT,
    justifyContent: 'center',
  },
})
