import { infoAlert } from '@/core/feedback/infoAlert'
import { tellOfSuccess, textAbout } from '@/core/feedback/tellOfSuccess'
import { ApiFailure, quietDataOrThrow, successOnly, tellOfFailure } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { signedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { aboutCopy } from '@/features/copy/shared/aboutCopy'
import { getMessage } from '@/i18n/getMessage'
import {
  apiCopybotDelete,
  apiCopybotStop,
  apiFetchCopyBots,
  BotStatus,
  type CopyBotDetail,
} from '../api/copyBots'
import { forgetThatNoneHasEnded } from './copierPrevious'
import { copyBotOf, forgetCopyBot, openPositionsOf } from './copyBot'
import { noteBot, reloadBots } from './copyBots'

type Bot = Pick<CopyBotDetail, 'name' | 'positions'> & { id: string }

const stopOf = (id = '') => `stop copy bot ${id}`
export const useIsCopyStopping = (id?: string) => useIsUnderWay(stopOf(id))

/** The end of a stop, in words: `open` positions are left, as far as that is known. */
const stoppedText = (open?: number) =>
  [
    getMessage('Copybot.Copybot.stop.success.toast'),
    open === 0 && getMessage('Copybot.Copybot.closing.none'),
    open && getMessage('Copybot.Copybot.stop.open', { count: open }),
  ]
    .filter(Boolean)
    .join(' ')

/** Lets a bot copy nothing any more, and tells so. Its open positions are closed, or left to the user. */
export async function stopCopyBot({ id, name, positions }: Bot, closePositions: boolean) {
  let seen: CopyBotDetail | undefined
  const isStopped = () => seen?.status === BotStatus.paused
  const end = await sendOnce<{ success: boolean; open?: number }>({
    what: stopOf(id),
    about: aboutCopy(name),
    async call() {
      const [data, ...failure] = await successOnly(apiCopybotStop(id, closePositions))
      const open = closePositions ? 0 : openPositionsOf({ positions })?.length
      return [data && { ...data, open }, ...failure]
    },
    mayBeLate: true,
    async look(userId) {
      seen = await askOnce(copyBotOf(userId, id))
      const open = seen && openPositionsOf(seen)?.length
      // A bot may also stop by itself, and leave its positions open.
      const isDone = isStopped() && (open === 0 || !closePositions)
      return isDone && { success: true, open }
    },
    apply(userId) {
      noteBot(userId, id, BotStatus.paused)
      reloadBots(userId)
    },
    tell(failure, about) {
      reloadBots(signedInId())
      if (seen && isStopped()) tellOfOpenPositions(openPositionsOf(seen)?.length, name)
      else tellOfFailure(failure, about)
    },
  })
  if (end) tellOfSuccess(stoppedText(end.open), name)
  return end
}

function tellOfOpenPositions(open?: number, name?: string) {
  const text = open
    ? getMessage('Copybot.Copybot.stop.still.open', { count: open })
    : getMessage('Copybot.Copybot.stop.maybe.open')
  infoAlert('copyTrading_stop_positions_open', textAbout(text, name))
}

const unlinkOf = (id = '') => `unlink copy bot ${id}`
export const useIsUnlinkUnderWay = (id?: string) => useIsUnderWay(unlinkOf(id))

/** Ends a stopped bot for good, and with it the positions that are still open, and tells so. */
export async function unlinkCopyBot({ id, name }: Bot) {
  const end = await sendOnce({
    what: unlinkOf(id),
    about: aboutCopy(name),
    call: () => successOnly(apiCopybotDelete(id, true)),
    mayBeLate: true,
    async look() {
      const { bots } = (await quietDataOrThrow(apiFetchCopyBots())) ?? {}
      // An answer without a list doesn't say that the bot is gone.
      if (!bots) throw new ApiFailure()
      return !bots.some(bot => bot.id === id)
    },
    tell(failure, about) {
      reloadBots(signedInId())
      tellOfFailure(failure, about)
    },
    apply(userId) {
      forgetCopyBot(userId, id)
      forgetThatNoneHasEnded(userId)
      noteBot(userId, id)
      reloadBots(userId)
    },
  })
  if (end) tellOfSuccess(getMessage('Copybot.Copybot.unlink.done'), name)
  return end
}
