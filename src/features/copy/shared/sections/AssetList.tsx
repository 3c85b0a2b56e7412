import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import type { Figure } from '@/core/display/decimals'
import { displayBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { Asset } from '@/ui/Asset/Asset'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'

type Props = {
  assets?: { symbol: string; logo?: string; amount: Figure; price: Figure }[]
  totalLabel: string
  /** In US dollars. It may hold more than what is listed. */
  total?: number
}

/** What lies on a key, coin by coin and in all. */
export function AssetList({ assets = [], totalLabel, total }: Props) {
  const { currency } = useCurrency()
  return (
    <>
      {assets.length > 0 && (
        <View style={styles.assets}>
          {assets.map(({ price, ...asset }, place) => (
            <Asset key={place} {...asset} currentPrice={price} width={16} height={16} />
          ))}
        </View>
      )}
      <LabelValueRow
        isBold
        label={totalLabel}
        value={total === undefined ? '-' : displayBalance(currency, total)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  assets: { gap: spacing.spacing_10, marginBottom: spacing.spacing_15 },
})
