import { memo } from 'react'
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'

type Dot = {
  index: number
  size: number
  dotColor: string
  strokeColor: string
  borderRadius: number
  scrollX: SharedValue<number>
}

type ListProps = Dot & {
  /** The width of a page. */
  width: number
  /** The width of the current page's dot. */
  stroke: number
}

/** A "header" dot follows a page number, a "list" dot the offset of a pager. */
type Props = ({ type: 'header' } & Dot) | ({ type?: 'list' } & ListProps)

const FADE = { duration: 100 }

export const DotIndicatorItem = memo(function DotIndicatorItem(props: Props) {
  return props.type === 'header' ? <HeaderDot {...props} /> : <ListDot {...props} />
})

const around = (index: number) => [index - 1, index, index + 1]

function ListDot({
  index,
  size,
  width,
  stroke,
  dotColor,
  strokeColor,
  borderRadius,
  scrollX,
}: ListProps) {
  const pages = around(index)
  const dot = useAnimatedStyle(() => {
    // A pager that isn't laid out yet stands on its first page.
    const page = width > 0 ? scrollX.get() / width : 0
    return {
      width: interpolate(page, pages, [size, stroke, size], 'clamp'),
      backgroundColor: interpolateColor(page, pages, [dotColor, strokeColor, dotColor]),
    }
  })
  return <Animated.View style={[{ height: size, borderRadius }, dot]} />
}

function HeaderDot({ index, size, dotColor, strokeColor, borderRadius, scrollX }: Dot) {
  const pages = around(index)
  const dot = useAnimatedStyle(() => {
    const page = Math.round(scrollX.get())
    // From the third page on the dots belong together: one for each league.
    const isInGroup = page > 1 && index > 1
    return {
      backgroundColor: interpolateColor(scrollX.get(), pages, [strokeColor, dotColor, strokeColor]),
      opacity: isInGroup ? 1 : withTiming(page === index ? 1 : 0, FADE),
    }
  })
  return <Animated.View style={[{ width: size, height: size, borderRadius }, dot]} />
}
