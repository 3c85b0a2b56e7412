/*
 * Lays out a history as a key title, a row of column titles and a paged list of entries. The
 * caller owns the query and hands it in whole as shown, so loading, failure and further pages are
 * left to PageList. The column titles and the list content use the same phoneWide style, which
 * keeps them aligned.
 */
import { View } from 'react-native'
import type { useQueryGetCopierHistory } from '@/features/copy/bots/queries/copyBotHistory'
import { HistoryItem } from '@/features/portfolio/shared/HistoryItem'
import { HistoryItemPlaceholder } from '@/features/portfolio/shared/HistoryItemPlaceholder'
import { HistoryItemTitle } from '@/features/portfolio/shared/HistoryItemTitle'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import { KeyTitle } from '../shared/KeyTitle'

type Props = {
  exchange?: string
  name?: string
  /**
   * Typed after the copier history query, so another query passed here must have a result of the
   * same shape.
   */
  shown: ReturnType<typeof useQueryGetCopierHistory>
  emptyText: string
}

/** The orders and transfers of one exchange key, the latest first. */
export const KeyHistory = ({ exchange, name, shown, emptyText }: Props) => (
  <>
    <KeyTitle exchange={exchange} name={name} />
    <View style={phoneWide}>
      <HistoryItemTitle />
    </View>
    <PageList
      load={shown}
      // Without a key nothing is known, not even that there is nothing.
      placeholder={shown.isLoading && <HistoryItemPlaceholder />}
      empty={<EmptyView icon="note-blank" text={emptyText} />}
      idOf={({ id, created_at }) => `${id}${created_at}`}
      renderItem={({ item }) => <HistoryItem item={item} isSelectedKey />}
      contentContainerStyle={phoneWide}
    />
  </>
)
