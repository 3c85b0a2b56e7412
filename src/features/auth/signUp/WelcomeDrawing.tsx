import Svg, { Circle, Path, Rect } from 'react-native-svg'

const bars = [36, 54, 46, 72, 96]
const WIDTH = 26
const STEP = 40
const HEIGHT = 150

const topOf = (index: number) => [index * STEP + 30 + WIDTH / 2, HEIGHT - bars[index]! - 18]
const line = `M${bars.map((_, index) => topOf(index).join(' ')).join('L')}`

/** A portfolio that grows, in white on the accent colour. */
export const WelcomeDrawing = () => (
  <Svg width={246} height={HEIGHT} viewBox={`0 0 246 ${HEIGHT}`} aria-hidden>
    {bars.map((height, index) => (
      <Rect
        key={index}
        x={index * STEP + 30}
        y={HEIGHT - height}
        width={WIDTH}
        height={height + 10}
        rx={5}
        fill="#FFFFFF"
        opacity={0.25 + index * 0.15}
      />
    ))}
    <Path d={line} stroke="#FFFFFF" strokeWidth={3} strokeLinejoin="round" fill="none" />
    {bars.map((_, index) => {
      const [x, y] = topOf(index)
      return <Circle key={index} cx={x} cy={y} r={5} fill="#FFFFFF" />
    })}
  </Svg>
)
