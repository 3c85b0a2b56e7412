import { infoAlert } from '@/core/feedback/infoAlert'
import { textAbout } from '@/core/feedback/tellOfSuccess'
import { filledOnly, tellOfFailure } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { askOnce } from '@/core/query/reload'
import { signedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { aboutCopy } from '@/features/copy/shared/aboutCopy'
import { getMessage } from '@/i18n/getMessage'
import { apiCopierUpdate, BotStatus, type CopyBotDetail } from '../api/copyBots'
import type { LimitName } from '../shared/limits'
import { copyBotOf, everyCopyBotOf } from './copyBot'
import { reloadBots } from './copyBots'

const changeOf = (id: string, name: LimitName) => `change ${name} of copy bot ${id}`
export const useIsLimitUnderWay = (id: string, name: LimitName) => useIsUnderWay(changeOf(id, name))

/** Sets at how many percent a running bot stops by itself; 0 is never. */
export function changeLimit(id: string, name: LimitName, percentage: number, botName?: string) {
  let isStopped = false
  return sendOnce({
    what: changeOf(id, name),
    about: aboutCopy(botName),
    call: () =>
      filledOnly(
        apiCopierUpdate(
          name === 'stop_loss' ? { id, stop_loss: percentage } : { id, take_profit: percentage },
        ),
      ),
    mayBeLate: true,
    async look(userId) {
      const bot = await askOnce(copyBotOf(userId, id))
      isStopped = bot?.status === BotStatus.paused
      return !isStopped && bot?.settings?.[name] === percentage
    },
    apply: userId =>
      patch<CopyBotDetail>(everyCopyBotOf(userId), bot =>
        bot?.id === id && bot.settings
          ? { ...bot, settings: { ...bot.settings, [name]: percentage } }
          : bot,
      ),
    tell(failure, about) {
      reloadBots(signedInId())
      if (!isStopped) return tellOfFailure(failure, about)
      const text = getMessage('Copybot.Copybot.stop.success.toast')
      infoAlert('copyTrading_limit_of_stopped', textAbout(text, botName))
    },
  })
}
