import { positionText } from '@/features/portfolio/shared/positionText'
import { getMessage } from '@/i18n/getMessage'
import type { CopyBotDetail } from '../api/copyBots'
import { openPositionsOf } from '../queries/copyBot'

/** What a bot's end does to its open positions, each on a line of its own. */
export function positionsToClose(bot: CopyBotDetail) {
  const positions = openPositionsOf(bot)
  if (!positions) return getMessage('Copybot.Copybot.closing.unknown')
  if (positions.length === 0) return getMessage('Copybot.Copybot.closing.none')
  const head = getMessage('Copybot.Copybot.closing.positions', { count: positions.length })
  return [head, ...positions.map(positionText)].join('\n')
}
