import { atom } from 'jotai'
import { numberOf } from '@/core/display/decimals'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { LAG } from '@/features/copy/shared/queries/lateRows'
import type { CopyBotDetail, CopyBotSettings } from '../api/copyBots'
import { limitNames, type LimitName } from '../shared/limits'

/** One without an age isn't saved yet. */
type Order = { percentage: number; age?: () => number }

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

function savedLimit(bot: Bot, limit: LimitName) {
  const order = cellStore.get(lastOrders)[nameOf(bot, limit)]
  return order?.age && order.age() < LAG ? order.percentage : undefined
}

/** The settings of a bot as they hold, also while the service still shows older ones. */
export const settingsNow = ({ settings, ...bot }: CopyBotDetail): CopyBotSettings | undefined =>
  settings && {
    ...settings,
    stop_loss: savedLimit(bot, 'stop_loss') ?? numberOf(settings.stop_loss),
    take_profit: savedLimit(bot, 'take_profit') ?? numberOf(settings.take_profit),
  }

/** The same for a bot that has just come: what it shows by itself isn't late any more. */
export function takeSettings(bot: CopyBotDetail) {
  for (const limit of limitNames) {
    const shown = bot.settings && numberOf(bot.settings[limit])
    if (shown !== undefined && shown === savedLimit(bot, limit)) noteOrder(bot, limit)
  }
  return settingsNow(bot)
}
