import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import type { Ref } from 'react'
import Animated, { useAnimatedScrollHandler, type SharedValue } from 'react-native-reanimated'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { keysOfRows } from './keysOfRows'
import { NextPageSpinner } from './NextPageSpinner'

type Passed = 'renderItem' | 'numColumns' | 'contentContainerStyle' | 'refreshControl'

type Props<Row> = Pick<FlashListProps<Row>, Passed> & {
  ref: Ref<FlashListRef<Row>>
  rows: Row[]
  onScrollYChange?: (offset: number) => void
  /** Follows the offset on the render thread, for what moves with the list. */
  scrollY?: SharedValue<number>
  /** Stands above the first row, and scrolls with it. */
  header?: FlashListProps<Row>['ListHeaderComponent']
  empty?: FlashListProps<Row>['ListEmptyComponent']
  fetchNextPage?: () => void
  isLoadingMore?: boolean
}

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList

/** What a page scrolls through, as long as it may be. */
export function PageList<Row extends { id?: string }>({
  rows,
  header,
  empty,
  fetchNextPage,
  isLoadingMore = false,
  onScrollYChange,
  scrollY,
  ...list
}: Props<Row>) {
  const keys = keysOfRows(rows)
  const List = scrollY ? AnimatedFlashList : FlashList
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY?.set(contentOffset.y))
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
        fetchNextPage && rows.length > 0 ? <NextPageSpinner isLoading={isLoadingMore} /> : null
      }
      // Places change hands at each reload, and the list shouldn't run after a trader.
      maintainVisibleContentPosition={{ disabled: true }}
      // The browser would otherwise draw twice as much ahead, all at once when a page has been loaded.
      drawDistance={250}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={1}
      onScroll={
        scrollY ? follow : ({ nativeEvent }) => onScrollYChange?.(nativeEvent.contentOffset.y)
      }
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  )
}
