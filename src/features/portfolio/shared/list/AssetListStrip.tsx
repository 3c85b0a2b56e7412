import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { textsOf, type MessageKeyIn } from '@/i18n/getMessage'
import { AssetColumns, FigureText } from './AssetColumns'

type Column = MessageKeyIn<'Profile.KeysList.AssetListStrip.column'>
const titleOf = textsOf('Profile.KeysList.AssetListStrip.column')

/** A title and beneath it that of the smaller figure. */
const Title = ({ columns: [upper, lower] }: { columns: [Column, Column?] }) => (
  <>
    <FigureText text={titleOf(upper)} font="caption1" color="Gray02" />
    {lower && <FigureText text={titleOf(lower)} font="caption2" color="Gray03" />}
  </>
)

type Props = {
  isDetailed: boolean
  /** Parts the assets of all keys from what is above them. */
  hasLine: boolean
}

/** The column titles over assets. */
export function AssetListStrip({ isDetailed, hasLine }: Props) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.strip, hasLine && { borderTopWidth: 1, borderColor: colors.Gray07 }]}>
      <AssetColumns>
        <Title columns={['symbol', 'profitPercent']} />
        <Title columns={isDetailed ? ['entry', 'currentPrice'] : ['investedAmount']} />
        <Title columns={isDetailed ? ['currentAmount', 'pnl'] : ['totalAmount', 'pnl']} />
      </AssetColumns>
    </View>
  )
}

const styles = StyleSheet.create({ strip: { paddingVertical: spacing.spacing_10 } })
