import type { ColorValue, StyleProp, ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { iconPaths } from './paths'

export type IconName = keyof typeof iconPaths

type Props = {
  name: IconName
  size?: number
  color?: ColorValue
  /** The filled drawing stands for what is chosen or switched on. */
  filled?: boolean
  style?: StyleProp<ViewStyle>
}

/** An icon beside a text says nothing of its own to a screen reader: the pressable around it has the name. */
export function Icon({ name, size = 24, color, filled = false, style }: Props) {
  const { colors } = useAppTheme()
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256" style={style} aria-hidden>
      <Path d={iconPaths[name][filled ? 1 : 0]} fill={color ?? colors.Gray01} />
    </Svg>
  )
}
