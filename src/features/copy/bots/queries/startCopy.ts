import { queryOptions } from '@tanstack/react-query'
import { startOn } from '@/core/exchanges/copyStart'
import { madeOnly, recordOrThrow, tellOfFailure } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { useLoad } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { sendOnce } from '@/core/session/sendOnce'
import { ofUser } from '@/core/session/userQuery'
import { aboutCopy } from '@/features/copy/shared/aboutCopy'
import { BotStatus, type CopyBotDetail } from '../api/copyBots'
import { apiCopybotCreate, apiGetTerms, type CopyBotCreateRequest } from '../api/startCopy'
import { copyBotOf, forgetFormerBot } from './copyBot'
import { noteBot, reloadBots } from './copyBots'
import { noteOrder } from './limitOrders'

const termsOf = (userId: string) =>
  queryOptions({
    queryKey: ['copyTerms', userId],
    ...ofUser(userId, () => recordOrThrow(apiGetTerms())),
    // Each opening reads them anew, and they don't change under the reader's eyes.
    staleTime: Infinity,
    gcTime: 0,
  })

/** What a copier agrees to. */
export const useCopyTerms = () => useLoad(termsOf(useSignedInId()))

/** Whether the bot on a key copies whom it was asked to: another may run there since long. */
const isRunning = (bot: CopyBotDetail, { copy_key_id }: CopyBotCreateRequest) =>
  bot.status === BotStatus.running && bot.copy_key_id === copy_key_id

const isAsAsked = ({ settings: has }: CopyBotDetail, { settings }: CopyBotCreateRequest) =>
  has?.mirror === settings.mirror &&
  has.stop_loss === settings.stop_loss &&
  has.take_profit === settings.take_profit

type Started = {
  id: string
  /** An earlier press, whose end nobody heard of, has started it with other settings. */
  isFromBefore?: boolean
  /** Whether that one mirrors its leader. */
  isMirrored?: boolean
}

/** Starts a new copy bot, or lets a stopped one go on. */
export const startCopy = (request: CopyBotCreateRequest) =>
  sendOnce<Started>({
    what: startOn(request.key_id),
    about: aboutCopy(request.name),
    call() {
      // From now on the limits of this order count.
      noteOrder(request, 'stop_loss')
      noteOrder(request, 'take_profit')
      return madeOnly(apiCopybotCreate(request), ({ id }) => Boolean(id))
    },
    mayBeLate: true,
    async look(userId, refusal) {
      const bot = await askOnce(copyBotOf(userId, request.key_id))
      if (!bot || !isRunning(bot, request)) return false
      if (isAsAsked(bot, request)) return { id: bot.id }
      // Its settings may only be late where nothing was refused.
      return refusal && { id: bot.id, isFromBefore: true, isMirrored: bot.settings?.mirror }
    },
    tell(failure, about) {
      // It may have been about what the lists still show.
      reloadBots(signedInId())
      tellOfFailure(failure, about)
    },
    apply(userId, { id = '' }) {
      // One that was unlinked on another device doesn't go on: it begins anew.
      forgetFormerBot(userId, request.key_id, id)
      noteBot(userId, id, BotStatus.running)
      reloadBots(userId)
    },
  })
