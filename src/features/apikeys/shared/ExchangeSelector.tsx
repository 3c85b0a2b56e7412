import { ScrollView, StyleSheet } from 'react-native'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { ExchangeSelectorItem } from './ExchangeSelectorItem'

type Props = {
  exchanges: readonly ExchangeRecord[]
  selectedExchange?: ExchangeRecord
  handleSelect: (exchange: ExchangeRecord) => void
}

/** All exchanges side by side, one of them chosen. */
export const ExchangeSelector = ({ exchanges, ...props }: Props) => (
  <ScrollView
    role="radiogroup"
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.grid}
  >
    {exchanges.map(exchange => (
      <ExchangeSelectorItem key={exchange.name} exchange={exchange} {...props} />
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 7 },
})
