import { SCREEN, type ScreenParams } from '@/app/routes'
import { isNotEmptyArray } from '@/core/display/utilities'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { signedInId } from '@/core/session/currentUser'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetBoolean } from '@/core/storage/store'
import type { PreviousCopyBot } from '@/features/copy/bots/api/copierPrevious'
import type { CopyBot } from '@/features/copy/bots/api/copyBots'
import type { LeaderMe } from '@/features/copy/leaders/api/leader'
import { mayLackRow } from '@/features/copy/shared/queries/lateRows'
import { hasCopied, hasLed } from './activity'

export type CopyTradingPageType = NonNullable<NonNullable<ScreenParams['CopyTrading']>['type']>

/** The pages, from left to right. */
const pageTypes: readonly CopyTradingPageType[] = ['copy_trading', 'copy_leading']

const { mine, copyBot } = QueryCacheKeys

/** Reads what is there at this moment: neither choice waits for a load, or changes with one. */
const known = (userId: string) => ({
  bots: queryClient.getQueryData<CopyBot[]>(mine.getCopyBots(userId)),
  endedBots: queryClient.getQueryData<PreviousCopyBot[]>(copyBot.getCopierPrevious(userId)),
  leader: queryClient.getQueryData<LeaderMe>(mine.getCopyLeaders(userId)),
  // What has just begun, and no list shows yet.
  hasNewBot: mayLackRow(mine.getCopyBots(userId)),
  hasNewLeader: mayLackRow(mine.getCopyLeaders(userId)),
})

/** Whoever is known to have nothing to do with copying yet starts at the guide, and so does a guest. */
export function firstCopyTradingRoute() {
  const userId = signedInId()
  const { bots, endedBots, leader, hasNewBot, hasNewLeader } = known(userId)
  const isActive = hasCopied(bots, endedBots) || hasLed(leader) || hasNewBot || hasNewLeader
  const isNew = bots && endedBots && leader && !isActive
  const startsOnPages = !isNew || kvGetBoolean(StorageKeys.HasClickedCopyTrading)
  return userId && startsOnPages ? SCREEN.CopyTrading : SCREEN.CopyTradingGuide
}

/** The page that the tab opens on. A link may ask for anything. */
export function firstPage(asked?: string) {
  const page = pageTypes.findIndex(type => type === asked)
  if (page >= 0) return page
  const { bots, leader, hasNewBot, hasNewLeader } = known(signedInId())
  const copies = isNotEmptyArray(bots) || hasNewBot
  const leads = isNotEmptyArray(leader?.keys) || hasNewLeader
  return leads && !copies ? 1 : 0
}
