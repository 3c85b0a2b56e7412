import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IS_NARROW } from '@/core/config/constants'
import { useCurrency } from '@/core/display/currencies'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { AlertButton } from './AlertButton'
import { columns } from './columns'
import { MarketSort, nextSort } from './marketSort'

type Props = { sortType: MarketSort; changeSort: (sort: MarketSort) => void }

const {
  SortByTokenName,
  SortByVolume,
  SortByPriceDesc,
  SortByPriceAsc,
  SortByProfitRateDesc,
  SortByProfitRateAsc,
} = MarketSort

/** The columns' headings, which sort the rows; an arrow stands at the one that does. */
export function MarketPriceHeader({ sortType, changeSort }: Props) {
  const { displayCurrency } = useCurrency()
  const text = (column: 'symbol' | 'volume' | 'price' | 'change') =>
    getMessage(`Market.MarketPriceHeader.column.${column}`)
  const price = `${text('price')}(${displayCurrency})`

  const heading = (first: MarketSort, other: MarketSort, label: ReactNode) => (
    <Heading onPress={() => changeSort(nextSort(sortType, first, other))}>{label}</Heading>
  )
  return (
    <View style={[columns.row, styles.row]}>
      <View style={columns.left}>
        {heading(
          SortByVolume,
          SortByTokenName,
          <Text font="caption2" color="Gray02" numberOfLines={1}>
            <Part isActive={sortType === SortByTokenName} text={text('symbol')} arrow=" ↑" />
            {' / '}
            <Part isActive={sortType === SortByVolume} text={text('volume')} arrow=" ↓" />
          </Text>,
        )}
        {heading(
          SortByPriceDesc,
          SortByPriceAsc,
          <Sorted
            text={price}
            isUp={sortType === SortByPriceAsc}
            isDown={sortType === SortByPriceDesc}
          />,
        )}
      </View>
      <View style={columns.right}>
        {heading(
          SortByProfitRateDesc,
          SortByProfitRateAsc,
          <Sorted
            text={text('change')}
            isUp={sortType === SortByProfitRateAsc}
            isDown={sortType === SortByProfitRateDesc}
          />,
        )}
        <View aria-hidden style={styles.spacer}>
          <AlertButton />
        </View>
      </View>
    </View>
  )
}

function Heading({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  const [isPressed, setIsPressed] = useState(false)
  return (
    <Pressable
      hitSlop={{ top: 5, bottom: 5 }}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[styles.heading, isPressed && { transform: [{ scale: 0.95 }] }]}
    >
      {children}
    </Pressable>
  )
}

type PartProps = { isActive: boolean; text: string; arrow: string }

const Part = ({ isActive, text, arrow }: PartProps) => (
  <Text font="caption2" color={isActive ? 'Primary_Shade' : 'Gray02'}>
    {isActive ? text + arrow : text}
  </Text>
)

/** On a small phone two of these would meet in one line: what stands in brackets goes below. */
const Sorted = ({ text, isUp, isDown }: { text: string; isUp: boolean; isDown: boolean }) => (
  <Text numberOfLines={IS_NARROW ? 2 : 1} font="caption2" style={styles.sorted}>
    <Part
      isActive={isUp || isDown}
      text={IS_NARROW ? text.replace('(', '\n(') : text}
      arrow={isUp ? ' ↑' : ' ↓'}
    />
  </Text>
)

const styles = StyleSheet.create({
  row: { paddingVertical: 7 },
  // On a small phone a heading may reach into the room between the columns.
  heading: { minHeight: 24, justifyContent: 'center' },
  sorted: { textAlign: 'right' },
  /** Keeps the heading above the changes, which stand beside a button. */
  spacer: { height: 0, overflow: 'hidden' },
})
