import { View } from 'react-native'
import { LoginNetwork } from '@/core/session/signIn'
import { Look } from '../gallery/Look'
import { NetworkLogo } from './NetworkLogo'

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } as const

export const Gallery = () =>
  [20, 44].map(size => (
    <Look key={size} name={`${size}: every network that has a mark`}>
      <View style={row}>
        {Object.values(LoginNetwork).map(network => (
          <NetworkLogo key={network} network={network} size={size} />
        ))}
      </View>
    </Look>
  ))
