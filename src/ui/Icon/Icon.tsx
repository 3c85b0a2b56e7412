import type { ColorValue, StyleProp, ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { pathOf, type Drawing } from './pathOf'

export type { FilledIconName, IconName } from './pathOf'

type Props = Drawing & { size?: number; color?: ColorValue; style?: StyleProp<ViewStyle> }

/** An icon beside a text says nothing of its own to a screen reader: the pressable around it has the name. */
export function Icon({ size = 24, color, style, ...drawing }: Props) {
  const { colors } = useAppTheme()
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256" style={style} aria-hidden>
      <Path d={pathOf(drawing)} fill={color ?? colors.Gray01} />
    </Svg>
  )
}
