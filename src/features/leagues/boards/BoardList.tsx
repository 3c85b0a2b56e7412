import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef, type ComponentProps, type ReactElement } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { AD_HEIGHT, LEADERBOARD_HEADER_HEIGHT } from '@/features/leaderboard/shared/layout'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { PageList } from '@/ui/PageList/PageList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { BoardPlaceHolder } from './BoardPlaceHolder'
import { useTabPress } from './useTabPress'

/** What folds away above the main board, with the space above it. */
export const AD_ROOM = AD_HEIGHT + 10

// The bars above push as much of the list out of sight as long as they stand there.
const END_ROOM = LEADERBOARD_HEADER_HEIGHT + AD_ROOM
const SPINNER_ROOM = 60

type Props<Row> = Pick<
  ComponentProps<typeof PageList<Row & { id?: string }>>,
  'rows' | 'renderItem' | 'header' | 'fetchNextPage' | 'isLoadingMore' | 'nextPageFailure'
> & {
  scrollY: SharedValue<number>
  /** Stands in place of the rows when there are none. */
  empty: ReactElement
  isLoading: boolean
  /** Why there is nothing to show yet. */
  failure?: Error
  refetch: () => unknown
  /** Runs with each pull, beside the reload. */
  onRefresh?: () => void
}

/** The ranking of a board. */
export function BoardList<Row extends { id?: string }>({
  scrollY,
  empty,
  isLoading,
  failure,
  refetch,
  onRefresh,
  ...ranking
}: Props<Row>) {
  const list = useRef<FlashListRef<Row>>(null)
  const hasSpinner = ranking.fetchNextPage !== undefined && ranking.rows.length > 0

  useTabPress(() => {
    if (scrollY.get() > 0) list.current?.scrollToOffset({ offset: 0, animated: true })
  })
  // The next list of this board begins at its top.
  useEffect(() => () => scrollY.set(0), [scrollY])

  const renderEmpty = () => {
    if (!isLoading) return empty
    if (failure) return <LoadFailed failure={failure} onTryAgain={refetch} />
    return <BoardPlaceHolder />
  }
  const refresh = () => {
    onRefresh?.()
    void refetch()
  }

  return (
    <PageList
      {...ranking}
      ref={list}
      scrollY={scrollY}
      empty={renderEmpty()}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
      contentContainerStyle={{ paddingBottom: hasSpinner ? END_ROOM - SPINNER_ROOM : END_ROOM }}
    />
  )
}
