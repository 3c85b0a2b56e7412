import { useRef, useState } from 'react'
import { FlatList, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import type { UserApiKeyRecord } from '@/core/exchanges/apiKeys'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Loaded } from '@/ui/Loaded/Loaded'
import { keysOfRows } from '@/ui/PageList/keysOfRows'
import { ListEnd } from '@/ui/PageList/ListEnd'
import { RowPlaceholders } from '@/ui/PageList/RowPlaceholders'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import type { OrderFilter, OrderHistoryItem } from '../api/history'
import { useQueryGetApiKeys } from '../queries/apiKeys'
import { useFetchHistoryList } from '../queries/history'
import { ApiKeyModal } from '../shared/ApiKeyModal'
import { HistoryItem } from '../shared/HistoryItem'
import { HistoryItemPlaceholder } from '../shared/HistoryItemPlaceholder'
import { HistoryFilter } from './HistoryFilter'
import { HEADER_HEIGHT, HistoryListHeader } from './HistoryListHeader'

/** The row that stays at the top while the orders scroll beneath it. */
const FILTER = { id: 'history_filter' }
type Row = typeof FILTER | OrderHistoryItem

type Shown = { key?: UserApiKeyRecord; filter: OrderFilter }

/** The orders and transfers of a user, of all keys or of one. */
export function UserHistory({ route }: ScreenProps<'HistoryList'>) {
  const userId = route.params?.id ?? ''
  // Another key starts with all its orders: both change at once, so that one request goes out.
  const [{ key, filter }, setShown] = useState<Shown>({ filter: '' })
  const [type, id] = key ? (['key', key.id] as const) : (['user', userId] as const)
  const history = useFetchHistoryList(type, id, filter)
  const { orders, loadNextPage, isLoadingMore, nextPageFailure } = history
  const { keys, isLoading: isAccessUnknown, failure: noAccess } = useQueryGetApiKeys(userId)
  const keySheet = useBottomSheetModal()
  const list = useRef<FlatList<Row>>(null)
  const scrollY = useRef(0)
  const graphHeight = useRef(0)
  useLogEnterPage('History(order)')

  const openKeySelectModal = () => {
    sendEvent('user_history__key_select_box_pressed')
    keySheet.open()
  }

  const scrollUpTo = (offset: number) => {
    if (scrollY.current > offset) list.current?.scrollToOffset({ offset, animated: false })
  }
  const showFilter = (filter: OrderFilter) => {
    setShown({ key, filter })
    // Its first order, below the filter that was pressed.
    scrollUpTo(graphHeight.current)
  }
  const showKey = (key?: UserApiKeyRecord) => {
    setShown({ key, filter: '' })
    scrollUpTo(0)
  }

  const renderRow = (row: Row) =>
    'type' in row ? (
      <HistoryItem item={row} keys={keys} isSelectedKey={key !== undefined} />
    ) : (
      <HistoryFilter
        key={id}
        userId={userId}
        filter={filter}
        onSelect={showFilter}
        openKeySelectModal={openKeySelectModal}
        selectedKey={key}
      />
    )

  const rows: Row[] = [FILTER, ...orders]
  const rowKeys = keysOfRows(rows)
  return (
    <>
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={(_row, index) => rowKeys[index]!}
        renderItem={({ item }) => renderRow(item)}
        ListHeaderComponent={
          <View
            style={isAccessUnknown && !noAccess && { height: HEADER_HEIGHT }}
            onLayout={({ nativeEvent }) => {
              graphHeight.current = nativeEvent.layout.height
            }}
          >
            {/* The service gives the graph to everybody, and the keys to whoever may see the history. */}
            {!isAccessUnknown && <HistoryListHeader key={id} id={id} type={type} />}
          </View>
        }
        ListFooterComponent={
          orders.length > 0 ? (
            <ListEnd
              isLoading={isLoadingMore}
              failure={nextPageFailure}
              onTryAgain={loadNextPage}
            />
          ) : (
            <Loaded
              load={history}
              placeholder={
                history.isLoading && (
                  <RowPlaceholders>
                    <HistoryItemPlaceholder />
                  </RowPlaceholders>
                )
              }
            >
              {() => <EmptyView text={getMessage('HistoryList.HistoryItem.empty.title')} />}
            </Loaded>
          )
        }
        stickyHeaderIndices={[1]}
        initialNumToRender={20}
        onScroll={({ nativeEvent }) => {
          scrollY.current = nativeEvent.contentOffset.y
        }}
        scrollEventThrottle={16}
        onEndReached={nextPageFailure ? undefined : loadNextPage}
        onEndReachedThreshold={0.3}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={phoneWide}
      />
      <ApiKeyModal sheet={keySheet} userId={userId} onSelect={showKey} />
    </>
  )
}
