import type { FlashListProps, FlashListRef } from '@shopify/flash-list'
import { useImperativeHandle, type ReactNode, type Ref } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedScrollHandler, type SharedValue } from 'react-native-reanimated'
import type { Load, PagedLoad } from '@/core/query/useLoad'
import { Loaded } from '../Loaded/Loaded'
import { FlashList } from '../platform/FlashList'
import { RefreshControl } from '../platform/RefreshControl'
import { useListFromTop } from '../shared/useListFromTop'
import { keysOfRows, type Listed } from './keysOfRows'
import { ListEnd } from './ListEnd'
import { RowPlaceholders } from './RowPlaceholders'

type Passed = 'renderItem' | 'numColumns' | 'contentContainerStyle' | 'refreshControl'

type Props<Row> = Pick<FlashListProps<Row>, Passed> & {
  ref?: Ref<FlashListRef<Row>>
  load: Load<Row[]> & Partial<PagedLoad<Row>>
  /** Stands for one row until the first ones are there: the page is filled with it. */
  placeholder?: ReactNode
  /** So high is one of them. */
  placeholderHeight?: number
  /** Stands there alone in place of such rows. */
  spinner?: ReactNode
  /** Stands there when there is nothing. */
  empty?: ReactNode
  /** What tells a row from the others, where its id alone doesn't. */
  idOf?: (row: Row) => string
  /** What the rows were chosen by: another choice begins at its top. */
  chosenBy?: string
  onScrollYChange?: (offset: number) => void
  /** Follows the offset on the render thread, for what moves with the list. */
  scrollY?: SharedValue<number>
  /** Stands above the first row, and scrolls with it. */
  header?: FlashListProps<Row>['ListHeaderComponent']
}

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList

/** What a page scrolls through, as long as it may be. A pull loads it again. */
export function PageList<Row extends Listed>({
  ref,
  load,
  placeholder,
  placeholderHeight,
  spinner,
  empty,
  idOf,
  header,
  chosenBy,
  onScrollYChange,
  scrollY,
  ...list
}: Props<Row>) {
  const List = scrollY ? AnimatedFlashList : FlashList
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY?.set(contentOffset.y))
  const { data: rows = [], loadNextPage, isLoadingMore = false, nextPageFailure } = load
  const keys = keysOfRows(rows, idOf)
  const { paddingHorizontal: padding } = StyleSheet.flatten(list.contentContainerStyle) ?? {}

  const handle = useListFromTop<FlashListRef<Row>>(chosenBy)
  useImperativeHandle(ref, () => handle.current!, [handle])

  return (
    <List
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void load.refetch()} />}
      // While a field beside the list has the keyboard, Android would take the first press for that alone.
      keyboardShouldPersistTaps="handled"
      {...list}
      ref={handle}
      data={rows}
      keyExtractor={(_row, index) => keys[index]!}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <Loaded
          load={load}
          // A failure has margins of its own.
          waitingStyle={
            load.failure && typeof padding === 'number' && { marginHorizontal: -padding }
          }
          placeholder={
            spinner ??
            (placeholder && (
              <RowPlaceholders height={placeholderHeight}>{placeholder}</RowPlaceholders>
            ))
          }
        >
          {() => empty}
        </Loaded>
      }
      ListFooterComponent={
        loadNextPage && rows.length > 0 ? (
          <ListEnd isLoading={isLoadingMore} failure={nextPageFailure} onTryAgain={loadNextPage} />
        ) : null
      }
      // Places change hands at each reload, and the list shouldn't run after a trader.
      maintainVisibleContentPosition={{ disabled: true }}
      // Until the user asks again for rows that didn't come, nothing does.
      onEndReached={nextPageFailure ? undefined : loadNextPage}
      onEndReachedThreshold={1}
      onScroll={
        scrollY ? follow : ({ nativeEvent }) => onScrollYChange?.(nativeEvent.contentOffset.y)
      }
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  )
}
