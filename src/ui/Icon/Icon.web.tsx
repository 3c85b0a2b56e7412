import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { Icon as Native } from './Icon'
import { iconPaths } from './paths'

/** A browser draws icons itself, which is much lighter than the library's drawing. */
export const Icon: typeof Native = ({ name, size = 24, color, filled = false, style }) => {
  const { colors } = useAppTheme()
  const drawing = (
    <svg width={size} height={size} viewBox="0 0 256 256" aria-hidden>
      <path d={iconPaths[name][filled ? 1 : 0]} fill={String(color ?? colors.Gray01)} />
    </svg>
  )
  return style ? <View style={style}>{drawing}</View> : drawing
}
