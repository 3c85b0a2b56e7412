import { atom } from 'jotai'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { LAG } from '@/features/copy/shared/queries/lateRows'
import type { CopyBotDetail, CopyBotSettings } from '../api/copyBots'
import type { LimitName } from '../shared/limits'

type Order = { percentage: number; savedAt?: number }

// Not of a page: a message may have opened a second one of the same bot.
const lastOrders = atom<Readonly<Record<string, Order | undefined>>>({})

/** A bot by its key, which also tells it to whoever lets it go on. */
type Bot = Pick<CopyBotDetail, 'id' | 'key_id'>
const nameOf = ({ id, key_id = id }: Bot, limit: LimitName) => `${limit} on ${key_id}`

/** Keeps what was sent last for a limit, or nothing where only the service knows what holds. */
export const noteOrder = (bot: Bot, limit: LimitName, order?: Order) =>
  cellStore.set(lastOrders, all => ({ ...all, [nameOf(bot, limit)]: order }))

/** What was sent last for a limit, in percent. */
export const useSentLimit = (bot: Bot, limit: LimitName) =>
  useCell(lastOrders, all => all[nameOf(bot, limit)]?.percentage)

/** The settings of a bot as they hold, also while the service still shows older ones. */
export function settingsNow({ settings, ...bot }: CopyBotDetail): CopyBotSettings | undefined {
  const savedLimit = (limit: LimitName) => {
    const { percentage, savedAt = 0 } = cellStore.get(lastOrders)[nameOf(bot, limit)] ?? {}
    return Date.now() < savedAt + LAG ? percentage : undefined
  }
  return (
    settings && {
      ...settings,
      stop_loss: savedLimit('stop_loss') ?? settings.stop_loss,
      take_profit: savedLimit('take_profit') ?? settings.take_profit,
    }
  )
}
