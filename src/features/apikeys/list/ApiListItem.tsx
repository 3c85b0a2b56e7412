import { StyleSheet, View } from 'react-native'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Text } from '@/ui/Text/Text'
import { KeyStateBadge } from '../shared/KeyStateBadge'

/** One key of the user, with its state and what is wrong with it. */
export function ApiListItem({ item }: { item: ApiKeyRecord }) {
  const { colors } = useAppTheme()
  const exchange = useExchange(item.exchange)
  return (
    <View style={[styles.card, { borderColor: item.is_active ? colors.Gray06 : colors.Red }]}>
      <View style={styles.row}>
        <KeyStateBadge apiKey={item} />
        <Text font="bodyMedium1_Bold" numberOfLines={1} style={styles.name}>
          {item.name || exchange?.display_name}
        </Text>
      </View>
      <ExchangeTag exchange={item.exchange} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_10,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  name: { flex: 1 },
})
