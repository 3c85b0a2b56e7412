import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef, type ComponentProps } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { useTabPress } from '@/core/navigation/useTabPress'
import { AD_HEIGHT, LEADERBOARD_HEADER_HEIGHT } from '@/features/rankings/shared/layout'
import { PageList } from '@/ui/PageList/PageList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { LeaderboardPlaceHolder } from './LeaderboardPlaceHolder'

/** What folds away above the main board, with the space above it. */
export const AD_ROOM = AD_HEIGHT + 10

// The bars above push as much of the list out of sight as long as they stand there.
const END_ROOM = LEADERBOARD_HEADER_HEIGHT + AD_ROOM
const SPINNER_ROOM = 60

type Props<Row> = Pick<
  ComponentProps<typeof PageList<Row & { id?: string }>>,
  'load' | 'renderItem' | 'header' | 'empty' | 'chosenBy'
> & {
  scrollY: SharedValue<number>
  /** Runs with each pull, beside the reload. */
  onRefresh?: () => void
}

/** The ranking of a board. */
export function BoardList<Row extends { id?: string }>({
  load,
  scrollY,
  onRefresh,
  ...list
}: Props<Row>) {
  const handle = useRef<FlashListRef<Row>>(null)
  const hasSpinner = load.loadNextPage !== undefined && load.data?.[0] !== undefined

  useTabPress(() => {
    if (scrollY.get() > 0) handle.current?.scrollToOffset({ offset: 0, animated: true })
  })
  // The next list of this board begins at its top.
  useEffect(() => () => scrollY.set(0), [scrollY])

  const refresh = () => {
    onRefresh?.()
    void load.refetch()
  }

  return (
    <PageList
      {...list}
      ref={handle}
      load={load}
      placeholder={<LeaderboardPlaceHolder />}
      scrollY={scrollY}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
      contentContainerStyle={{ paddingBottom: hasSpinner ? END_ROOM - SPINNER_ROOM : END_ROOM }}
    />
  )
}
