import type { ColorValue, StyleProp, ViewStyle } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'

type Props = {
  width?: number
  height?: number
  rectFill: ColorValue
  pathFill: ColorValue
  style?: StyleProp<ViewStyle>
}

/** The follow button of the ranking rows, for a text that speaks of it. */
export const AddSVG = ({ width = 20, height = 20, rectFill, pathFill, style }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 20 20" style={style} aria-hidden>
    <Rect width={20} height={20} rx={3} fill={rectFill} />
    <Path d="M10 6v8M6 10h8" stroke={pathFill} strokeLinecap="round" />
  </Svg>
)
