import { useState } from 'react'
import { View } from 'react-native'
import { IMAGE_URI_END_POINT } from '@/core/config/constants'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'
import { MarketSymbol } from './MarketSymbol'

const logo = (name: string) => `${IMAGE_URI_END_POINT}coins/${name}.svg`
const row = { flexDirection: 'row', gap: 16, alignItems: 'center' } as const
const big = [{ width: 40, height: 40, borderRadius: 20 }, { opacity: 0.9 }]

export const Gallery = () => (
  <>
    <Look name="24 by 24; sized by a list of styles">
      <View style={row}>
        <MarketSymbol uri={logo('btc')} />
        <MarketSymbol uri={logo('eth')} style={big} />
      </View>
    </Look>
    <Look name="without a usable address: a token, a portfolio token">
      <View style={row}>
        <MarketSymbol />
        <MarketSymbol portfolioToken />
        <MarketSymbol style={big} />
        <MarketSymbol style={big} portfolioToken />
      </View>
    </Look>
    <Look name="a logo that fails, until another address comes">
      <Changing />
    </Look>
  </>
)

function Changing() {
  const [name, setName] = useState('no/such')
  return (
    <View style={row}>
      <MarketSymbol uri={logo(name)} style={big} />
      <ZelButton type="primary" text="Another address" onPress={() => setName('sol')} />
    </View>
  )
}
