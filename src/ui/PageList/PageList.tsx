import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import type { Ref } from 'react'
import Animated, { useAnimatedScrollHandler, type SharedValue } from 'react-native-reanimated'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { keysOfRows } from './keysOfRows'
import { ListEnd } from './ListEnd'

type Passed = 'renderItem' | 'numColumns' | 'contentContainerStyle' | 'refreshControl'

type Props<Row> = Pick<FlashListProps<Row>, Passed> & {
  ref?: Ref<FlashListRef<Row>>
  rows: Row[]
  /** What tells a row from the others, where that isn't its `id` alone. */
  idOf?: (row: Row) => string
  onScrollYChange?: (offset: number) => void
  /** Follows the offset on the render thread, for what moves with the list. */
  scrollY?: SharedValue<number>
  /** Stands above the first row, and scrolls with it. */
  header?: FlashListProps<Row>['ListHeaderComponent']
  empty?: FlashListProps<Row>['ListEmptyComponent']
  fetchNextPage?: () => void
  isLoadingMore?: boolean
  /** Why the next rows didn't come. Until the user asks for them again, nothing does. */
  nextPageFailure?: Error
}

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList

/** What a page scrolls through, as long as it may be. */
export function PageList<Row extends { id?: string }>({
  rows,
  idOf,
  header,
  empty,
  fetchNextPage,
  isLoadingMore = false,
  nextPageFailure,
  onScrollYChange,
  scrollY,
  ...list
}: Props<Row>) {
  const List = scrollY ? AnimatedFlashList : FlashList
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY?.set(contentOffset.y))
  const keys = keysOfRows(rows, idOf)
  return (
    <List
      // Most pages reload by themselves: there, a pull has nothing to add.
      refreshControl={<RefreshControl refreshing={false} />}
      {...list}
      data={rows}
      keyExtractor={(_row, index) => keys[index]!}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      ListFooterComponent={
        fetchNextPage && rows.length > 0 ? (
          <ListEnd isLoading={isLoadingMore} failure={nextPageFailure} onTryAgain={fetchNextPage} />
        ) : null
      }
      // Places change hands at each reload, and the list shouldn't run after a trader.
      maintainVisibleContentPosition={{ disabled: true }}
      // The browser would otherwise draw twice as much ahead, all at once when a page has been loaded.
      drawDistance={250}
      onEndReached={nextPageFailure ? undefined : fetchNextPage}
      onEndReachedThreshold={1}
      onScroll={
        scrollY ? follow : ({ nativeEvent }) => onScrollYChange?.(nativeEvent.contentOffset.y)
      }
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  )
}
