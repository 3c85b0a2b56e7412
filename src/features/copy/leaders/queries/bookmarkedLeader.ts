import { queryOptions, useQuery } from '@tanstack/react-query'
import { MainTabs, SCREEN } from '@/app/routes'
import { MINUTE } from '@/core/config/time'
import { shortId } from '@/core/device/randomId'
import { showToast } from '@/core/feedback/showToast'
import { quietDataOrThrow, tellOfFailure, type About } from '@/core/http/results'
import { navigate } from '@/core/navigation/navigation'
import { addId, patch, removeId } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce, reload } from '@/core/query/reload'
import { useCached } from '@/core/query/useCached'
import { rememberUser, signedInId, useSignedInId } from '@/core/session/currentUser'
import { sendOnce } from '@/core/session/sendOnce'
import { keptOfUser } from '@/core/session/userQuery'
import { aboutCopy } from '@/features/copy/shared/aboutCopy'
import { getMessage } from '@/i18n/getMessage'
import {
  apiDeleteCopyLeader,
  apiGetBookmarkPositive,
  apiGetBookmarkSimpleList,
  apiPostCopyLeader,
} from '../api/bookmarks'

const MOST_BOOKMARKS = 50
const refetchInterval = 10 * MINUTE

const bookmarksOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.bookmarkedLeader.getBookmarkedLeader(userId),
    ...keptOfUser(userId, async () => (await quietDataOrThrow(apiGetBookmarkSimpleList())) ?? []),
    refetchInterval,
  })

const bookmarksInProfitOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.bookmarkedLeader.getBookmarkedLeaderPositive(userId),
    ...keptOfUser(userId, async () => (await quietDataOrThrow(apiGetBookmarkPositive())) ?? []),
    refetchInterval,
  })

const isFull = (userId: string) =>
  (queryClient.getQueryData(bookmarksOf(userId).queryKey)?.length ?? 0) >= MOST_BOOKMARKS

let looking: Promise<void> | undefined

/** One look serves all taps: the answer to a second one could lack what the first tap has added by then. */
const lookForRoom = (userId: string) =>
  (looking ??= reload(bookmarksOf(userId)).finally(() => (looking = undefined)))

function changeBookmarks(userId: string, change: (ids?: string[]) => string[]) {
  patch(bookmarksOf(userId).queryKey, change)
  void queryClient.invalidateQueries({ queryKey: bookmarksInProfitOf(userId).queryKey })
}

/** What both have in common. */
const bookmarkChange = (id: string) => ({
  what: `bookmark ${id}`,
  isToggle: true,
  // The user may be about to start a copy by then.
  about: aboutCopy(getMessage('CopyLeaderboard.FilterHeader.favorite')),
  tell(failure: unknown, about?: About) {
    // The list may be from before the user has changed it elsewhere.
    void reload(bookmarksOf(signedInId()))
    tellOfFailure(failure, about)
  },
})

const isBookmarked = async (userId: string, id: string) =>
  (await askOnce(bookmarksOf(userId)))?.includes(id)

/** Whether it is known which leaders the user has marked; a guest has marked none. */
export function useAreBookmarksKnown() {
  const userId = useSignedInId()
  const isLoaded = useCached<string[], boolean>(
    bookmarksOf(userId).queryKey,
    ids => ids !== undefined,
  )
  return isLoaded || userId === ''
}

const openFavorites = () =>
  navigate(MainTabs.CopyTrading, {
    screen: SCREEN.CopyLeaderboard,
    initial: false,
    // A board that is open already turns to the favourites again with each new token.
    params: { isOnlyFavorite: true, refreshToken: shortId() },
  })

/** The copy leaders that the signed-in user has marked. `onView` runs when the toast of a new one is followed. */
export function useBookmarkedLeader(onView?: () => void) {
  const userId = useSignedInId()
  const { data: bookmarkedLeader } = useQuery(bookmarksOf(userId))
  const { data: positiveBookmarkedLeader } = useQuery(bookmarksInProfitOf(userId))
  const isBookmarkedLeader = (id: string) => bookmarkedLeader?.includes(id) ?? false

  const view = () => {
    onView?.()
    openFavorites()
  }

  const mutateBookmarkedLeader = async (id: string, hideButton = false, hideToast = false) => {
    const isAdded = await sendOnce({
      ...bookmarkChange(id),
      call: () => apiPostCopyLeader(id),
      look: user => isBookmarked(user, id),
      apply: user => changeBookmarks(user, addId(id)),
    })
    if (!isAdded || hideToast) return
    showToast({
      text: getMessage('CopyTrading.Toast.bookmark.add'),
      ...(!hideButton && {
        buttonText: getMessage('CopyTrading.Toast.bookmark.add.view'),
        onPress: view,
      }),
    })
  }

  const mutateUnBookmarkedLeader = async (id: string) => {
    const isRemoved = await sendOnce({
      ...bookmarkChange(id),
      call: () => apiDeleteCopyLeader(id),
      look: async user => !(await isBookmarked(user, id)),
      apply: user => changeBookmarks(user, removeId(id)),
    })
    if (isRemoved) showToast({ text: getMessage('CopyTrading.Toast.bookmark.remove') })
  }

  const addIfRoom = async (...bookmark: Parameters<typeof mutateBookmarkedLeader>) => {
    const isSameUser = rememberUser()
    // Some may have been removed on another device.
    if (isFull(userId)) await lookForRoom(userId)
    if (!isSameUser()) return
    if (!isFull(userId)) await mutateBookmarkedLeader(...bookmark)
    else showToast({ text: getMessage('CopyTrading.Toast.bookmark.limit'), iconType: 'info' })
  }

  const handleBookmark = (id: string, hideButton?: boolean, hideToast?: boolean) => {
    if (!userId) navigate(SCREEN.Login)
    else if (isBookmarkedLeader(id)) void mutateUnBookmarkedLeader(id)
    else void addIfRoom(id, hideButton, hideToast)
  }

  return {
    bookmarkedLeader,
    positiveBookmarkedLeader,
    isBookmarkedLeader,
    handleBookmark,
    mutateBookmarkedLeader,
    mutateUnBookmarkedLeader,
  }
}
