import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { historyColumns, historyRow } from './historyColumns'

type Column = MessageKeyIn<'HistoryList.HistoryItem'>

const Title = ({ column, isLeft = false }: { column?: Column; isLeft?: boolean }) => (
  <Text
    numberOfLines={1}
    font="caption1"
    color="Gray02"
    style={isLeft ? historyColumns.left : historyColumns.right}
  >
    {column && getMessage(`HistoryList.HistoryItem.${column}`)}
  </Text>
)

/** Says what stands where in the rows below it: those of one key name no exchange. */
export function HistoryItemTitle({ isSelectedKey = true }: { isSelectedKey?: boolean }) {
  const { colors } = useAppTheme()
  return (
    <View style={[historyRow, { borderColor: colors.Gray07 }]}>
      <View style={historyColumns.line}>
        <Title column="symbol.title" isLeft />
        <Title column={isSelectedKey ? undefined : 'exchange.title'} />
        <Title column="date.title" />
      </View>
      <View style={historyColumns.line}>
        <Title column="price.title" isLeft />
        <Title column="amount.title" />
        <Title column="total.title" />
      </View>
    </View>
  )
}
