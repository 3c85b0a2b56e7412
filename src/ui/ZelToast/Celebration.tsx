import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'

const WIDTH = 268
const HEIGHT = 307
const DURATION = 1400
const PIECES = 22
const SIZE = 10

// A ribbon, a disc, a slip of paper and a spark, each within 10 by 10 points.
const SHAPES = [
  'M1 7C2.5 2.5 5 9 9 3',
  'M5 2.5a2.5 2.5 0 1 0 .01 0Z',
  'M2 3.5h6v3h-6Z',
  'M5 1 6.1 3.9 9 5 6.1 6.1 5 9 3.9 6.1 1 5 3.9 3.9Z',
]

// Even steps through both drifts that never meet again look like chance, and are the same each time.
const pieces = Array.from({ length: PIECES }, (_, index) => {
  const across = (index * 0.618034) % 1
  const up = (index * 0.414214) % 1
  return {
    shape: index % SHAPES.length,
    drift: (across - 0.5) * WIDTH * 0.9,
    height: HEIGHT * (0.14 + 0.3 * up),
    spin: (index % 2 ? 1 : -1) * (160 + 240 * up),
    start: 0.06 * across,
  }
})

/** Confetti that bursts out of the middle of what it lies over, once. */
export function Celebration({ isPlaying }: { isPlaying: boolean }) {
  const { colors } = useAppTheme()
  const time = useSharedValue(0)
  useEffect(() => {
    time.set(isPlaying ? withTiming(1, { duration: DURATION, easing: Easing.linear }) : 0)
  }, [isPlaying, time])

  const tones = [colors.Primary, colors.Tag_Yellow, colors.Indigo, colors.HeightLightPink]
  return (
    <View style={styles.stage} pointerEvents="none" aria-hidden>
      {pieces.map((piece, index) => (
        <Piece key={index} {...piece} time={time} color={tones[(index >> 1) % tones.length]!} />
      ))}
    </View>
  )
}

type PieceProps = (typeof pieces)[number] & { time: SharedValue<number>; color: string }

function Piece({ shape, drift, height, spin, start, time, color }: PieceProps) {
  const style = useAnimatedStyle(() => {
    const at = interpolate(time.get(), [start, 1], [0, 1], 'clamp')
    // Thrown up against the air, then sinking.
    const out = 1 - (1 - at) ** 3
    return {
      opacity: interpolate(at, [0, 0.04, 0.65, 1], [0, 1, 1, 0]),
      transform: [
        { translateX: drift * out },
        { translateY: -height * Math.sin(out * Math.PI * 0.6) + HEIGHT * 0.42 * at * at },
        { rotate: `${spin * at}deg` },
        { scale: interpolate(at, [0, 0.15], [0.4, 1], 'clamp') },
      ],
    }
  })
  const isRibbon = shape === 0
  return (
    <Animated.View style={[styles.piece, style]}>
      <Svg width={SIZE} height={SIZE}>
        <Path
          d={SHAPES[shape]}
          fill={isRibbon ? 'none' : color}
          stroke={isRibbon ? color : 'none'}
          strokeWidth={1.6}
          strokeLinecap="round"
        />
      </Svg>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  stage: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT,
    top: '50%',
    left: '50%',
    marginTop: -HEIGHT / 2,
    marginLeft: -WIDTH / 2,
  },
  piece: { position: 'absolute', left: (WIDTH - SIZE) / 2, top: (HEIGHT - SIZE) / 2 },
})
