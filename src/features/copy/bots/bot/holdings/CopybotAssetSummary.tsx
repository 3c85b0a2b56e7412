/*
 * Shows a bot's balance sheet in a section that folds: starting balance, deposits, withdrawals and
 * profit as rows, then the current balance in bold. The figures come in dollars from the bot's
 * query and pass through one helper that writes them in the user's currency. Folding and unfolding
 * are reported as events.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { sendEvent } from '@/core/telemetry/events'
import { upDownColor } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useQueryGetCopier } from '../../queries/copyBot'

/** What a bot began with, and how it came to what it has now. */
export function CopybotAssetSummary({ copyBotId }: { copyBotId: string }) {
  const { currency } = useCurrency()
  const { summary = {} } = useQueryGetCopier(copyBotId).data ?? {}
  // A dash stands for a missing figure alone; a 0 is a real amount and goes through
  // displayBalance. Until the query has data, summary is an empty object and all five rows read
  // '-'.
  const show = (dollars?: number) =>
    dollars === undefined ? '-' : displayBalance(currency, dollars)
  // Kept as text because the colour is chosen from the very string that is shown.
  const earned = show(summary.earning)
  return (
    <OpeningSection
      title={getMessage('Copybot.Copybot.stats.title')}
      onToggle={isOpen =>
        sendEvent(`copyTrading_detail_asset_summary__${isOpen ? 'open' : 'close'}`)
      }
    >
      <View style={styles.rows}>
        <LabelValueRow
          label={getMessage('Copybot.Copybot.stats.startBalance.title')}
          value={show(summary.starting_balance)}
        />
        <LabelValueRow
          label={getMessage('Copybot.Copybot.stats.deposit.title')}
          value={show(summary.deposit)}
        />
        <LabelValueRow
          label={getMessage('Copybot.Copybot.stats.withdraw.title')}
          value={show(summary.withdraw)}
        />
        <LabelValueRow
          label={getMessage('Copybot.Copybot.stats.pnl')}
          value={earned}
          color={upDownColor(earned)}
        />
      </View>
      <LabelValueRow
        isBold
        label={getMessage('Copybot.Copybot.stats.currentBalance.title')}
        value={show(summary.end_balance)}
      />
    </OpeningSection>
  )
}

const styles = StyleSheet.create({
  rows: { gap: spacing.spacing_10, marginBottom: spacing.spacing_15 },
})
