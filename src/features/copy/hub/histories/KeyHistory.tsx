import { View } from 'react-native'
import type { useQueryGetCopierHistory } from '@/features/copy/bots/queries/copyBotHistory'
import { HistoryItem } from '@/features/portfolio/shared/HistoryItem'
import { HistoryItemPlaceholder } from '@/features/portfolio/shared/HistoryItemPlaceholder'
import { HistoryItemTitle } from '@/features/portfolio/shared/HistoryItemTitle'
import { NoRows } from '@/ui/PageList/NoRows'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import { KeyTitle } from '../shared/KeyTitle'

type Props = {
  exchange?: string
  name?: string
  shown: ReturnType<typeof useQueryGetCopierHistory>
  emptyText: string
}

/** The orders and transfers of one exchange key, the latest first. */
export function KeyHistory({ exchange, name, shown, emptyText }: Props) {
  const { history, isLoading, failure, refetch, ...paging } = shown
  // Without a key nothing is known, not even that there is nothing.
  const isKnown = isLoading || failure !== undefined || history !== undefined
  return (
    <>
      <KeyTitle exchange={exchange} name={name} />
      <View style={phoneWide}>
        <HistoryItemTitle />
      </View>
      <PageList
        rows={history ?? []}
        idOf={({ id, created_at }) => `${id}${created_at}`}
        renderItem={({ item }) => <HistoryItem item={item} isSelectedKey />}
        empty={
          isKnown ? (
            <NoRows
              isLoading={isLoading}
              failure={failure}
              onTryAgain={refetch}
              placeholder={<HistoryItemPlaceholder />}
              text={emptyText}
            />
          ) : null
        }
        refreshControl={undefined}
        contentContainerStyle={phoneWide}
        {...paging}
      />
    </>
  )
}
