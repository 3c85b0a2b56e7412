import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedProps,
  useAnimatedReaction,
  useReducedMotion,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import type { AppTourNode, GuideId } from '@/core/state/appTour'
import { timingConfig, useVectorLayout, type Layout } from '@/ui/shared/geometry'
import { areaOf, nodeOf } from './areaOf'

const AnimatedPath = Animated.createAnimatedComponent(Path)

const CORNER = 3

type Props = { nodes: SharedValue<AppTourNode[]>; id: GuideId; size: Layout }

/** Dims everything but the element that the tour is about. */
export function AppTourBackdrop({ nodes, id, size }: Props) {
  const isStill = useReducedMotion()
  const hole = useVectorLayout()
  const corner = useSharedValue(0)

  useAnimatedReaction(
    () => ({
      ...areaOf(nodes.get(), id),
      isCircle: nodeOf(nodes.get(), id)?.maskType === 'circle',
    }),
    ({ x, y, width, height, isCircle }, last) => {
      const isSame =
        last && [last.x, last.y, last.width, last.height].join() === [x, y, width, height].join()
      if (isSame) return
      const glide = (cell: SharedValue<number>, value: number) =>
        cell.set(isStill ? value : withTiming(value, timingConfig))
      const side = Math.min(width, height)
      glide(hole.x, isCircle ? x + (width - side) / 2 : x)
      glide(hole.y, isCircle ? y + (height - side) / 2 : y)
      glide(hole.width, isCircle ? side : width)
      glide(hole.height, isCircle ? side : height)
      glide(corner, isCircle ? side / 2 : Math.min(CORNER, side / 2))
    },
    [id, isStill],
  )

  const outline = useAnimatedProps(() => {
    const [x, y, w, h] = [hole.x.get(), hole.y.get(), hole.width.get(), hole.height.get()]
    const r = corner.get()
    const turn = `a${r} ${r} 0 0 1 `
    return {
      d:
        `M0 0H${size.width}V${size.height}H0Z` +
        `M${x + r} ${y}h${w - 2 * r}${turn}${r} ${r}v${h - 2 * r}${turn}${-r} ${r}` +
        `h${2 * r - w}${turn}${-r} ${-r}v${2 * r - h}${turn}${r} ${-r}Z`,
    }
  }, [size.width, size.height])

  return (
    // On Android a gesture passes through what has no colour at all.
    <View aria-hidden style={styles.fill}>
      <Svg width={size.width} height={size.height}>
        <AnimatedPath animatedProps={outline} fill="#000000" fillOpacity={0.7} fillRule="evenodd" />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, backgroundColor: '#00000001' },
})
