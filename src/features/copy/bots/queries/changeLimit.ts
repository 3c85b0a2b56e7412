import { startWatch } from '@/core/config/time'
import { infoAlert } from '@/core/feedback/infoAlert'
import { textAbout } from '@/core/feedback/tellOfSuccess'
import { filledOnly, tellOfFailure } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { signedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { aboutCopy } from '@/features/copy/shared/aboutCopy'
import { getMessage } from '@/i18n/getMessage'
import { apiCopierUpdate, BotStatus, type CopyBotDetail } from '../api/copyBots'
import type { LimitName } from '../shared/limits'
import { copyBotOf, everyCopyBotOf } from './copyBot'
import { reloadBots } from './copyBots'
import { noteOrder, settingsNow } from './limitOrders'

const changeOf = (id: string, name: LimitName) => `change ${name} of copy bot ${id}`
export const useIsLimitUnderWay = (id: string, name: LimitName) => useIsUnderWay(changeOf(id, name))

type Bot = Pick<CopyBotDetail, 'name' | 'key_id'> & { id: string }

/** Sets at how many percent a running bot stops by itself; 0 is never. */
export function changeLimit(bot: Bot, name: LimitName, percentage: number) {
  const { id } = bot
  let isStopped = false
  return sendOnce({
    what: changeOf(id, name),
    about: aboutCopy(bot.name),
    call() {
      noteOrder(bot, name, { percentage })
      return filledOnly(
        apiCopierUpdate(
          name === 'stop_loss' ? { id, stop_loss: percentage } : { id, take_profit: percentage },
        ),
      )
    },
    mayBeLate: true,
    async look(userId) {
      const { status, settings } = (await askOnce(copyBotOf(userId, id))) ?? {}
      isStopped = status === BotStatus.paused
      return !isStopped && settings?.[name] === percentage
    },
    apply(userId) {
      noteOrder(bot, name, { percentage, age: startWatch() })
      const queryKey = everyCopyBotOf(userId)
      patch<CopyBotDetail>(
        queryKey,
        record => record && { ...record, settings: settingsNow(record) },
      )
      // Once the service has shown it too, what another device changes counts at once.
      void queryClient.invalidateQueries({ queryKey })
    },
    tell(failure, about) {
      noteOrder(bot, name)
      reloadBots(signedInId())
      if (!isStopped) return tellOfFailure(failure, about)
      const text = getMessage('Copybot.Copybot.stop.success.toast')
      infoAlert('copyTrading_limit_of_stopped', textAbout(text, bot.name))
    },
  })
}
