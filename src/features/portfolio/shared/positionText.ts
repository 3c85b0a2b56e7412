import { displayAmount } from '@/core/display/numbers'
import { getMessage } from '@/i18n/getMessage'

type Position = { symbol: string; amount: number; current_price: number }

/** What a question about closing a position names: "BTC Long 0.5". */
export const positionText = ({ symbol, amount, current_price }: Position) =>
  getMessage(`Copybot.Copybot.closing.${amount > 0 ? 'long' : 'short'}`, {
    symbol,
    amount: displayAmount(Math.abs(amount), current_price),
  })
