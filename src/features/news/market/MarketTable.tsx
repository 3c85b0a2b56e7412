import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useCurrency } from '@/core/display/currencies'
import { useExchange } from '@/core/exchanges/exchanges'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Loading } from '@/ui/Loading/Loading'
import { PageList } from '@/ui/PageList/PageList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import type { CoinPriceRecord } from '../api/prices'
import { useExchangeTokens } from '../queries/prices'
import type { ListRef } from '../shared/scrollableList'
import { useSteadyRows } from '../shared/useSteadyRows'
import { CurrencyMenu } from './CurrencyMenu'
import { MarketPriceHeader } from './MarketPriceHeader'
import { MarketPriceItem } from './MarketPriceItem'
import { MarketSort, sortTokens } from './marketSort'

/** The list wants rows that could have an id; a token has its symbol. */
type Row = CoinPriceRecord & { id?: string }

type Props = { exchange?: string; listRef?: ListRef }

/** The prices of all tokens of an exchange, and the ways to the price alarms. */
export function MarketTable({ exchange, listRef }: Props) {
  const [sort, setSort] = useState(MarketSort.SortByVolume)
  const tokens = useExchangeTokens(exchange)
  const { currency } = useCurrency()
  const { isRunning: isReloading, run } = useOneAtATime()
  const exchangeName = useExchange(exchange)?.display_name
  const rows = tokens.data && sortTokens(tokens.data, sort)
  const chosenBy = `${exchange} ${sort}`
  useSteadyRows(rows?.map(({ symbol }) => symbol).join(), chosenBy)
  const reload = () => void run(async () => void (await tokens.refetch()))
  useLogEnterPage('Market')

  const changeSort = (next: MarketSort) => {
    sendEvent('market__sort', { item: next })
    setSort(next)
    void tokens.refetch()
  }
  return (
    <View style={styles.page}>
      <View style={styles.choices}>
        <View style={styles.selects}>
          <ZelSelectBoxSmall boxCase="bottomSheet" selectedOption={exchangeName} disable />
          <CurrencyMenu />
        </View>
        <View style={styles.alerts}>
          <ZelButton
            type="border"
            heightSize="small"
            text={getMessage('Market.Market.header.price.alert.setting')}
            onPress={() => navigate(SCREEN.PriceAlarmList)}
          />
        </View>
      </View>
      <Divider />
      <MarketPriceHeader sortType={sort} changeSort={changeSort} />
      <Divider />
      <PageList<Row>
        ref={listRef}
        load={{ ...tokens, data: rows }}
        idOf={({ symbol }) => symbol}
        chosenBy={chosenBy}
        renderItem={({ item }) => (
          <MarketPriceItem token={item} exchange={exchange} currency={currency} />
        )}
        spinner={<Loading isLoading />}
        empty={
          <EmptyView
            icon="note-blank"
            text={getMessage('SearchUser.SearchUser.search.empty.title')}
          />
        }
        refreshControl={<RefreshControl refreshing={isReloading} onRefresh={reload} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { ...phoneWide, flex: 1 },
  choices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_10,
  },
  selects: { flexDirection: 'row', gap: spacing.spacing_05 },
  alerts: { flexGrow: 1, alignItems: 'flex-end' },
})
