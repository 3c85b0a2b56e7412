import { memo } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { MarketSymbol } from '../MarketSymbol/MarketSymbol'

type Props = {
  logo?: string
  width: number
  height: number
  containerStyle?: StyleProp<ViewStyle>
  portfolioToken?: boolean
}

/** A coin's logo as a circle. */
export const TokenLogo = memo(function TokenLogo({
  logo,
  width,
  height,
  containerStyle,
  portfolioToken,
}: Props) {
  return (
    <View style={[{ alignItems: 'center', justifyContent: 'center' }, containerStyle]}>
      <MarketSymbol
        uri={logo}
        portfolioToken={portfolioToken}
        style={{ width, height, borderRadius: rounded.radius_full }}
      />
    </View>
  )
})
