/*
 * Draws one ended bot as a pressable row: exchange and period on top, the two parties in the
 * middle, the earning below. The row keeps no state and reports a press with the bot's id, leaving
 * it to the list to decide what opens.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { PreviousCopyBot } from '@/features/copy/bots/api/copierPrevious'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { CopyParties } from './CopyParties'
import { periodOf } from './periodOf'

type Props = { bot: PreviousCopyBot; onPress: (id: string) => void }

/** A copy bot that has ended, and what it earned. */
export const TradingHistoryItem = memo(function TradingHistoryItem({ bot, onPress }: Props) {
  const theme = useAppTheme()
  const { currency } = useCurrency()
  // Formatted once, because the same text is both shown and handed to the colour rule. What is
  // coloured therefore matches what is read, whatever the formatting did to the number.
  const earned = displayBalance(currency, bot.earning)
  return (
    <Pressable
      underlayColor={theme.colors.Gray08}
      onPress={() => onPress(bot.id)}
      style={[styles.row, { borderColor: theme.colors.Gray08 }]}
    >
      <View style={styles.line}>
        <ExchangeTag exchange={bot.exchange} iconStyle={styles.logo} textStyle={styles.bold} />
        <Text
          font="caption1"
          color="Gray02"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.right}
        >
          {periodOf(bot)}
        </Text>
      </View>
      <CopyParties bot={bot} />
      <View style={styles.line}>
        <Text color="Gray02">{getMessage('CopyTradingHistory.earning')}</Text>
        <Text
          font="bodyMedium1_Bold"
          style={[styles.right, { color: getPriceUpDownColorMode(theme, earned) }]}
        >
          {earned}
        </Text>
      </View>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  row: {
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
    borderBottomWidth: 1,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  logo: { width: 16, height: 16 },
  bold: { fontWeight: '700' },
  right: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
