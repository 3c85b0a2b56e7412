import { View } from 'react-native'
import { Look } from '../gallery/Look'
import { GlowingBorder } from './GlowingBorder'

export const Gallery = () => (
  <Look name="as over a tab; larger, with a wider outline">
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 20 }}>
      <GlowingBorder
        width={62}
        height={30}
        borderWidth={1.3}
        borderRadius={15}
        duration={2500}
        text="League"
      />
      <GlowingBorder width={160} height={60} borderWidth={4} borderRadius={30} text="Promoted" />
    </View>
  </Look>
)
