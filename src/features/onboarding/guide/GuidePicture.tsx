import { useId, type ReactNode } from 'react'
import Svg, { Defs, G, LinearGradient, Path, Rect, Stop, Text as SvgText } from 'react-native-svg'
import { boldWeight } from '@/core/theme/typography'
import { useAppTheme } from '@/core/theme/useAppTheme'

const WIDTH = 360
const HEIGHT = 340
// The phone goes on below the picture: only its upper corners are seen.
const PHONE = `M60 ${HEIGHT}V34a34 34 0 0 1 34-34h172a34 34 0 0 1 34 34V${HEIGHT}Z`
const SCREEN = `M65 ${HEIGHT}V34a29 29 0 0 1 29-29h172a29 29 0 0 1 29 29V${HEIGHT}Z`

type Props = {
  /** The title in the phone's header. */
  title: string
  /** What lies in front of the phone. */
  front: ReactNode
  children: ReactNode
}

/** A phone that shows a screen of the app, in the user's own theme and language. */
export function GuidePicture({ title, front, children }: Props) {
  const { colors } = useAppTheme()
  const fade = useId()
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`} aria-hidden>
      <Defs>
        <LinearGradient id={fade} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.Primary_Tint02} stopOpacity={0} />
          <Stop offset="1" stopColor={colors.Primary_Tint02} />
        </LinearGradient>
      </Defs>
      <G fontFamily="System">
        <Path d={PHONE} fill={colors.Gray06} />
        <Path d={SCREEN} fill={colors.Background} />
        <Rect x={158} y={14} width={44} height={5} rx={2.5} fill={colors.Gray06} />
        <Words x={180} y={46} size={14} bold anchor="middle">
          {title}
        </Words>
        {children}
        <Rect x={50} y={HEIGHT - 110} width={260} height={111} fill={`url(#${fade})`} />
        {front}
      </G>
    </Svg>
  )
}

type WordsProps = {
  x: number
  /** The line that the letters stand on. */
  y: number
  size: number
  bold?: boolean
  color?: string
  anchor?: 'start' | 'middle' | 'end'
  children: string
}

export function Words({ size, bold = false, color, anchor = 'start', ...text }: WordsProps) {
  const { colors } = useAppTheme()
  return (
    <SvgText
      {...text}
      fontSize={size}
      fontWeight={bold ? boldWeight : '400'}
      fill={color ?? colors.Gray01}
      textAnchor={anchor}
    />
  )
}

type LiftedCardProps = { x: number; y: number; width: number; height: number; children: ReactNode }

/** A piece of the screen that floats in front of the phone. What it holds is placed from its corner. */
export function LiftedCard({ x, y, width, height, children }: LiftedCardProps) {
  const { colors, isDark } = useAppTheme()
  return (
    <G x={x} y={y}>
      {/* Android draws no blur in a picture: the shadow is a few faint edges. */}
      {[8, 6, 4, 2, 1].map(edge => (
        <Rect
          key={edge}
          x={-edge}
          y={4 - edge}
          width={width + 2 * edge}
          height={height + 2 * edge}
          rx={12 + edge}
          fill={colors.Black}
          opacity={isDark ? 0.06 : 0.014}
        />
      ))}
      <Rect
        width={width}
        height={height}
        rx={12}
        fill={colors.BottomSheet}
        stroke={colors.Gray07}
      />
      {children}
    </G>
  )
}
