import { View } from 'react-native'
import { Look } from '../gallery/Look'
import { LevelBars } from './LevelBars'

const row = { flexDirection: 'row', gap: 20 } as const

export const Gallery = () => (
  <>
    <Look name="accuracy: low, medium, high, unknown">
      <View style={row}>
        {[0, 1, 2, undefined].map(level => (
          <LevelBars key={String(level)} level={level} colors={['Red_Shade', 'Blue', 'Primary']} />
        ))}
      </View>
    </Look>
    <Look name="risk: low, medium, high">
      <View style={row}>
        {[0, 1, 2].map(level => (
          <LevelBars key={String(level)} level={level} colors={['Primary', 'Tag_Yellow', 'Red']} />
        ))}
      </View>
    </Look>
  </>
)
