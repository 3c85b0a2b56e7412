import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { Icon as Native } from './Icon'
import { pathOf } from './pathOf'

/** A browser draws icons itself, which is much lighter than the library's drawing. */
export const Icon: typeof Native = ({ size = 24, color, style, ...drawing }) => {
  const { colors } = useAppTheme()
  const icon = (
    <svg width={size} height={size} viewBox="0 0 256 256" aria-hidden>
      <path d={pathOf(drawing)} fill={String(color ?? colors.Gray01)} />
    </svg>
  )
  return style ? <View style={style}>{icon}</View> : icon
}
