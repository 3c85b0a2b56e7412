/*
 * A pressable cell with an exchange's icon and display name, for use in a row that divides its
 * width. The press reports the exchange's catalogue name, not the one shown, so the receiver can
 * look the record up by it.
 */
import { StyleSheet } from 'react-native'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { getSymbolUrl } from '@/core/images/addresses'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Picture } from '../platform/Picture'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'

type Props = {
  exchange: ExchangeRecord
  onPress: (name: string) => void
  itemHeight?: number
}

/** A cell of the exchange grid. */
export function ExchangeItem({ exchange, onPress, itemHeight = 50 }: Props) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      onPress={() => onPress(exchange.name)}
      underlayColor={colors.Gray08}
      focusInside
      style={[styles.item, { height: itemHeight }]}
    >
      <Picture source={getSymbolUrl(exchange.icon)} style={styles.icon} />
      <Text numberOfLines={1} font="bodyMedium2" color="Gray02" style={styles.name}>
        {exchange.display_name}
      </Text>
    </Pressable>
  )
}

/**
 * With flex 1, two cells in a row get equal widths whatever their names. flexShrink lets a long
 * name give way and be cut off at one line instead of pushing past the cell.
 */
const styles = StyleSheet.create({
  item: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_10,
    borderRadius: rounded.radius_03,
  },
  icon: { width: 20, height: 20 },
  name: { flexShrink: 1 },
})
