import { displayAmount } from '@/core/display/numbers'
import { getMessage } from '@/i18n/getMessage'
import type { CopyBotDetail } from '../api/copyBots'
import { openPositionsOf } from '../queries/copyBot'

/** What a bot's end does to its open positions, each on a line of its own. */
export function positionsToClose(bot: CopyBotDetail) {
  const positions = openPositionsOf(bot)
  if (!positions) return getMessage('Copybot.Copybot.closing.unknown')
  if (positions.length === 0) return getMessage('Copybot.Copybot.closing.none')
  const lines = positions.map(({ symbol, amount, current_price }) =>
    getMessage(`Copybot.Copybot.closing.${amount > 0 ? 'long' : 'short'}`, {
      symbol,
      amount: displayAmount(Math.abs(amount), current_price),
    }),
  )
  const head = getMessage('Copybot.Copybot.closing.positions', { count: positions.length })
  return [head, ...lines].join('\n')
}
