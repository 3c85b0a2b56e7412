import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayPrice } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { TokenLogo } from '@/ui/TokenLogo/TokenLogo'
import type { CoinPriceRecord } from '../../api/prices'

type Props = { token: CoinPriceRecord; onPress: () => void }

export function MarketListItem({ token, onPress }: Props) {
  const theme = useAppTheme()
  const { colors } = theme
  const { currency } = useCurrency()
  const { logo, symbol, price, change_24 } = token
  const isUp = change_24 > 0
  const color = getPriceUpDownColorMode(theme, change_24)
  return (
    <Pressable
      activeOpacity={0.6}
      onPress={onPress}
      style={[marketTile, { backgroundColor: colors.Gray09 }]}
    >
      <View style={styles.row}>
        <TokenLogo logo={logo} width={14} height={14} />
        <Text font="caption1" style={styles.bold}>
          {symbol}
        </Text>
      </View>
      <Text font="bodyMedium2_Bold">{displayPrice(currency, price)}</Text>
      <View
        style={[
          styles.row,
          styles.pill,
          { backgroundColor: isUp ? colors.Primary_Tint01 : colors.Red_Tint01 },
        ]}
      >
        <Icon name={isUp ? 'trend-up' : 'trend-down'} size={12} color={color} />
        <Text font="caption1" style={[styles.bold, { color }]}>
          {displayPercent(change_24)}%
        </Text>
      </View>
    </Pressable>
  )
}

export const marketTile = {
  minWidth: 110,
  alignItems: 'flex-start',
  gap: spacing.spacing_07,
  padding: spacing.spacing_10,
  borderRadius: rounded.radius_05,
} as const

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  pill: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: rounded.radius_10 },
  bold: { fontWeight: '700' },
})
