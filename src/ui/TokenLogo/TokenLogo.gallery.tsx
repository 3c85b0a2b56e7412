import { View } from 'react-native'
import { IMAGE_URI_END_POINT } from '@/core/config/constants'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { TokenLogo } from './TokenLogo'

export function Gallery() {
  const { colors } = useAppTheme()
  const btc = `${IMAGE_URI_END_POINT}coins/btc.svg`
  const frame = { padding: 8, borderRadius: 5, backgroundColor: colors.Gray07 }
  return (
    <Look name="sizes; in a frame; without a logo">
      <View style={{ flexDirection: 'row', gap: 16, alignItems: 'center' }}>
        <TokenLogo logo={btc} width={16} height={16} />
        <TokenLogo logo={btc} width={32} height={32} />
        <TokenLogo logo={btc} width={32} height={32} containerStyle={frame} />
        <TokenLogo width={32} height={32} />
        <TokenLogo width={32} height={32} portfolioToken />
      </View>
    </Look>
  )
}
