import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { decimalOf } from '@/core/display/decimals'
import { displayBalance, displayPrice } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import type { ProfileAsset } from '@/core/profiles/profile'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { TokenLogo } from '@/ui/TokenLogo/TokenLogo'
import { amountText } from '../amountText'
import { LeverageTag, WalletTag } from '../AssetTags'
import { AssetColumns, FigureText } from './AssetColumns'
import { EarningsFlash } from './EarningsFlash'

type Props = {
  /** Tells the asset from others that look alike. */
  id: string
  asset: ProfileAsset
  /** The viewer may know what is held, but not how much of it. */
  isClosed: boolean
  isDetailed: boolean
  /** Among the assets of all keys. */
  hasKeyName: boolean
  handlePressAssetItem: (asset: ProfileAsset) => void
}

/** A holding or a position of a portfolio. */
export const Asset = memo(function Asset(props: Props) {
  const { id, asset, isClosed, handlePressAssetItem } = props
  if (isClosed) {
    return (
      <View screenReaderFocusable style={styles.row}>
        <AssetColumns>
          <CoinLine asset={asset} />
          <Text>-</Text>
          <Text>-</Text>
        </AssetColumns>
      </View>
    )
  }
  return (
    <View>
      {!asset.is_base && <EarningsFlash id={id} pnl={asset.pnl} />}
      <Pressable
        focusInside
        activeOpacity={0.6}
        onPress={() => handlePressAssetItem(asset)}
        style={styles.row}
      >
        <AssetColumns>
          <View style={styles.names}>
            <CoinLine asset={asset} />
            <Results {...props} />
          </View>
          <Middle {...props} />
          <Last {...props} />
        </AssetColumns>
      </Pressable>
    </View>
  )
})

function CoinLine({ asset }: Pick<Props, 'asset'>) {
  return (
    <View style={styles.line}>
      <TokenLogo logo={asset.logo} width={14} height={14} />
      <Text numberOfLines={1} font="bodyMedium2_Bold" style={styles.shrinks}>
        {asset.symbol}
      </Text>
      <WalletTag asset={asset} />
    </View>
  )
}

function Results({ asset, isDetailed, hasKeyName }: Props) {
  const theme = useAppTheme()
  const { is_base, profit, key_name } = asset
  const showsKeyName = isDetailed && hasKeyName && Boolean(key_name)
  if (is_base && !showsKeyName) return null
  return (
    <View style={styles.line}>
      <LeverageTag asset={asset} />
      {!is_base && (
        <Text
          numberOfLines={1}
          font="caption1"
          style={[styles.figure, { color: getPriceUpDownColorMode(theme, profit) }]}
        >
          {displayPercent(profit)}%
        </Text>
      )}
      {showsKeyName && (
        <Text numberOfLines={1} font="caption2" color="Gray03" style={styles.shrinks}>
          {key_name}
        </Text>
      )}
    </View>
  )
}

function Middle({ asset, isDetailed }: Props) {
  const { currency } = useCurrency()
  const { is_base, is_edit, initial_value, current_price, avg_buy_price } = asset
  if (!isDetailed) {
    return <FigureText text={displayBalance(currency, Math.abs(initial_value))} />
  }
  const currentPrice = displayPrice(currency, current_price)
  if (is_base) return <FigureText text={currentPrice} />
  return (
    <>
      <FigureText
        text={`${is_edit ? '*' : ''}${displayPrice(currency, avg_buy_price)}`}
        color={is_edit ? 'Blue_Shade' : 'Gray01'}
      />
      <FigureText text={currentPrice} font="caption1" color="Gray03" />
    </>
  )
}

function Last({ asset, isDetailed }: Props) {
  const theme = useAppTheme()
  const { currency } = useCurrency()
  const { amount, current_price, pnl } = asset
  const value = decimalOf(amount).times(decimalOf(current_price)).abs().toNumber()
  const earnings = displayBalance(currency, pnl)
  return (
    <>
      <FigureText text={isDetailed ? amountText(asset) : displayBalance(currency, value)} />
      {!asset.is_base && (
        <FigureText
          text={earnings}
          font="caption1"
          style={{ color: getPriceUpDownColorMode(theme, earnings) }}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 52, justifyContent: 'center', paddingVertical: spacing.spacing_07 },
  names: { gap: spacing.spacing_03 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  shrinks: { flexShrink: 1 },
  // Beside it the name of the key gives way: half a figure would be another one.
  figure: { flexShrink: 0, fontVariant: ['tabular-nums'] },
})
