import { StyleSheet, View } from 'react-native'
import type { ProfileAsset } from '@/core/profiles/profile'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Text } from '@/ui/Text/Text'
import { leverageText } from './leverageText'

type Props = { asset: ProfileAsset }

/** With how much a position is traded, and which way: "10x L". Other assets have none. */
export function LeverageTag({ asset }: Props) {
  const { colors } = useAppTheme()
  const { is_position, is_base, amount } = asset
  if (!is_position || is_base) return null
  const isLong = amount > 0
  return (
    <View style={[styles.tag, { backgroundColor: isLong ? colors.Primary : colors.Red }]}>
      <Text font="badge" color="Background">
        {leverageText(asset)}
      </Text>
    </View>
  )
}

/** In which wallet of its exchange an asset lies. */
export function WalletTag({ asset: { wallet } }: Props) {
  const { colors } = useAppTheme()
  if (!wallet) return null
  return (
    <View style={[styles.tag, styles.wallet, { backgroundColor: colors.Gray07 }]}>
      <Text numberOfLines={1} font="badge2" color="Gray02">
        {wallet}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  tag: {
    paddingVertical: 1,
    paddingHorizontal: spacing.spacing_05,
    borderRadius: rounded.radius_03,
  },
  // The name beside it gives way first: cut to a letter, a wallet says nothing.
  wallet: { maxWidth: '50%' },
})
