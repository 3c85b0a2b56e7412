import Animated, { Easing, interpolate, useAnimatedProps } from 'react-native-reanimated'
import Svg, { Circle, Path } from 'react-native-svg'
import type { AnimatedDrawing } from '../LottieAnimation/LottieAnimation'

export const WARNING_LAYER = 'info contornos'

const TRIANGLE = 'M91 46 Q100 30 109 46 L167 146 Q176 162 158 162 L42 162 Q24 162 33 146 Z'
const TRIANGLE_LENGTH = 430
const MARK_LENGTH = 36

const AnimatedPath = Animated.createAnimatedComponent(Path)
const AnimatedCircle = Animated.createAnimatedComponent(Circle)
const ease = Easing.bezierFn(0.33, 0, 0.2, 1)

const Drawing: AnimatedDrawing['Drawing'] = ({ frame, colorOf }) => {
  const triangle = useAnimatedProps(() => {
    const drawn = ease(interpolate(frame.get(), [0, 24], [0, 1], 'clamp'))
    return { strokeDashoffset: TRIANGLE_LENGTH * (1 - drawn), opacity: drawn > 0 ? 1 : 0 }
  })
  const mark = useAnimatedProps(() => {
    const drawn = ease(interpolate(frame.get(), [18, 30], [0, 1], 'clamp'))
    return { strokeDashoffset: MARK_LENGTH * (1 - drawn), opacity: drawn > 0 ? 1 : 0 }
  })
  const dot = useAnimatedProps(() => ({
    r: interpolate(frame.get(), [28, 33, 36], [0, 7.5, 6], 'clamp'),
  }))
  const stroke = { stroke: colorOf(WARNING_LAYER) ?? '#ffffff', strokeWidth: 9, fill: 'none' }
  return (
    <Svg width="100%" height="100%" viewBox="0 0 200 200" aria-hidden>
      <AnimatedPath
        {...stroke}
        animatedProps={triangle}
        d={TRIANGLE}
        strokeLinejoin="round"
        strokeDasharray={[TRIANGLE_LENGTH, TRIANGLE_LENGTH]}
      />
      <AnimatedPath
        {...stroke}
        animatedProps={mark}
        d="M100 78 V114"
        strokeLinecap="round"
        strokeDasharray={[MARK_LENGTH, MARK_LENGTH]}
      />
      <AnimatedCircle animatedProps={dot} cx={100} cy={136} fill={stroke.stroke} />
    </Svg>
  )
}

export const warningSign: AnimatedDrawing = { frames: 36, framesPerSecond: 30, Drawing }
