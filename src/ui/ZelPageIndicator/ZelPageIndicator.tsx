import { memo } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { clamp } from '../shared/clamp'
import { DotIndicatorItem } from './DotIndicatorItem'

type Props = {
  /** The number of pages. */
  length: number
  /** The width of a page. */
  width: number
  /** The offset of the pager; without it nothing is drawn. */
  scrollX?: SharedValue<number>
  /** From how many pages on there are dots. */
  minLength?: number
  size?: number
  /** The width of the current page's dot. */
  stroke?: number
  gap?: number
  dotColor?: string
  strokeColor?: string
  borderRadius?: number
  style?: StyleProp<ViewStyle>
}

/** A dot for each page of a pager. The current one is a dash, which slides along with the pages. */
export const ZelPageIndicator = memo(function ZelPageIndicator({
  length,
  width,
  scrollX,
  minLength = 0,
  size = 5,
  stroke = 4 * size,
  gap = 6,
  dotColor,
  strokeColor,
  borderRadius = size / 2,
  style,
}: Props) {
  const { colors, cardHor } = useAppTheme()
  if (!scrollX || length < minLength) return null
  return (
    <View aria-hidden style={[style, cardHor, { justifyContent: 'center', gap }]}>
      {Array.from({ length }, (_, index) => (
        <DotIndicatorItem
          key={index}
          index={index}
          width={width}
          scrollX={scrollX}
          size={size}
          stroke={stroke}
          dotColor={dotColor ?? colors.Gray06}
          strokeColor={strokeColor ?? colors.Gray02}
          borderRadius={clamp(borderRadius, 0, size / 2)}
        />
      ))}
    </View>
  )
})
