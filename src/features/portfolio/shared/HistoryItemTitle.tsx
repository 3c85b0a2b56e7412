import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { historyColumns, historyRow } from './historyColumns'

type Column = MessageKeyIn<'HistoryList.HistoryItem'>

type TitleProps = { column?: Column; place: 'left' | 'middle' | 'right' }

const Title = ({ column, place }: TitleProps) => (
  <Text numberOfLines={1} font="caption1" color="Gray02" style={historyColumns[place]}>
    {column && getMessage(`HistoryList.HistoryItem.${column}`)}
  </Text>
)

/** Says what stands where in the rows below it: those of one key name no exchange. */
export function HistoryItemTitle({ isSelectedKey = true }: { isSelectedKey?: boolean }) {
  const { colors } = useAppTheme()
  return (
    <View style={[historyRow, { borderColor: colors.Gray07 }]}>
      <View style={historyColumns.line}>
        <Title column="symbol.title" place="left" />
        <Title column={isSelectedKey ? undefined : 'exchange.title'} place="middle" />
        <Title column="date.title" place="right" />
      </View>
      <View style={historyColumns.line}>
        <Title column="price.title" place="left" />
        <Title column="amount.title" place="middle" />
        <Title column="total.title" place="right" />
      </View>
    </View>
  )
}
