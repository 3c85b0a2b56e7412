import { StyleSheet, View } from 'react-native'
import Svg, { Circle, G, Path } from 'react-native-svg'
import { AppMark } from '@/ui/AppMark/AppMark'

const accounts = [
  { x: 40, color: '#E5A800', share: 'M-9 5L-3 -3L3 2L9 -6' },
  { x: 120, color: '#0AAF82', share: 'M-9 3L-3 5L3 -4L9 -2' },
  { x: 200, color: '#E86E57', share: 'M-9 6L-3 0L3 3L9 -5' },
]

/** Several accounts that come together in the app. */
export const ExchangesDrawing = () => (
  <View style={styles.drawing}>
    <Svg width={240} height={150} aria-hidden>
      {accounts.map(({ x, color, share }) => (
        <G key={x}>
          <Path
            d={`M${x} 44C${x} 80 120 70 120 104`}
            fill="none"
            stroke="#FFFFFF80"
            strokeWidth={2}
            strokeDasharray="1 7"
            strokeLinecap="round"
          />
          <Circle cx={x} cy={26} r={22} fill={color} />
          <Path
            d={share}
            transform={`translate(${x} 26)`}
            fill="none"
            stroke="#FFFFFF"
            strokeWidth={3}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </G>
      ))}
      <Circle cx={120} cy={118} r={30} fill="#FFFFFF" />
    </Svg>
    <View style={styles.mark}>
      <AppMark size={36} color="#32497D" />
    </View>
  </View>
)

const styles = StyleSheet.create({
  drawing: { width: 240, height: 150 },
  mark: { position: 'absolute', left: 102, top: 100 },
})
