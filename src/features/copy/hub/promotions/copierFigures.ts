import type { CurrencyRecord } from '@/core/display/currency'
import { displayBalanceShorthand } from '@/core/display/money'
import { displayPercent, formatComma } from '@/core/display/numbers'
import type { CopierStats } from '@/features/copy/bots/api/copierStats'
import { textsOf } from '@/i18n/getMessage'

const text = textsOf('CopyTrading.CopyTradingPromotion.text')

/** So few who copy with a profit right now recommend nothing. */
const TOO_FEW = 100

/** What speaks for copying, each in a sentence with markup. A figure that is 0 or unknown says nothing. */
export function copierFigures(
  { bots, max_profit, aum }: Partial<CopierStats>,
  currency: CurrencyRecord,
) {
  const { earning_and_running = 0, earning = 0 } = bots ?? {}
  return [
    earning_and_running > TOO_FEW && text('banner1', { value: formatComma(earning_and_running) }),
    max_profit && text('banner2', { value: displayPercent(max_profit) }),
    earning && text('banner3', { value: formatComma(earning) }),
    aum && text('banner4', { value: displayBalanceShorthand(currency, aum) }),
  ].filter(figure => typeof figure === 'string')
}
