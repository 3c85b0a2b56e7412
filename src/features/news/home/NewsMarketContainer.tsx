import { useAllExchanges } from '@/core/exchanges/exchanges'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { MarketTable } from '../market/MarketTable'
import type { ListRef } from '../shared/scrollableList'

/** The prices of the exchange that the service names first. */
export function NewsMarketContainer({ listRef }: { listRef: ListRef }) {
  const { exchanges, ...load } = useAllExchanges()
  return (
    <Loaded load={{ ...load, data: exchanges[0] }} placeholder={<Loading isLoading />}>
      {({ name }) => <MarketTable exchange={name} listRef={listRef} />}
    </Loaded>
  )
}
