import Animated, { interpolate, useAnimatedProps, type SharedValue } from 'react-native-reanimated'
import Svg, { Circle, Path } from 'react-native-svg'
import type { AnimatedDrawing } from '@/ui/LottieAnimation/LottieAnimation'

export const BUBBLE_LAYER = 'Bubble'

const FRAMES = 72
const DOTS = [70, 100, 130]

const AnimatedCircle = Animated.createAnimatedComponent(Circle)

type DotProps = { at: number; fill: string; frame: SharedValue<number> }

function Dot({ at, fill, frame }: DotProps) {
  const hop = useAnimatedProps(() => {
    const begin = 6 + at * 8
    const height = interpolate(frame.get(), [begin, begin + 9, begin + 18], [0, 1, 0], 'clamp')
    return { cy: 92 - 14 * height, opacity: 0.4 + 0.6 * height }
  })
  return <AnimatedCircle animatedProps={hop} cx={DOTS[at]} r={8} fill={fill} />
}

const Drawing: AnimatedDrawing['Drawing'] = ({ frame, colorOf }) => {
  const color = String(colorOf(BUBBLE_LAYER) ?? '#ffffff')
  return (
    <Svg width="100%" height="100%" viewBox="0 0 200 200" aria-hidden>
      <Path
        d="M50 34 H150 Q172 34 172 56 V128 Q172 150 150 150 H104 L72 176 V150 H50 Q28 150 28 128 V56 Q28 34 50 34 Z"
        fill="none"
        stroke={color}
        strokeWidth={8}
        strokeLinejoin="round"
      />
      {DOTS.map((_x, at) => (
        <Dot key={at} at={at} frame={frame} fill={color} />
      ))}
    </Svg>
  )
}

/** Somebody seems to write, and nothing comes. */
export const emptyTimeline: AnimatedDrawing = { frames: FRAMES, framesPerSecond: 30, Drawing }
