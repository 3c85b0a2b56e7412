import type { ColorValue, ViewStyle } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { LottieAnimation } from '../LottieAnimation/LottieAnimation'
import { WARNING_LAYER, warningSign } from './warningSign'

type Props = { size: number; color?: ColorValue; containerStyle?: ViewStyle }

/** A warning sign that draws itself once. */
export function WarningInfo({ size, color, containerStyle }: Props) {
  const { colors } = useAppTheme()
  return (
    <LottieAnimation
      source={warningSign}
      loop={false}
      style={{ width: size, height: size, ...containerStyle }}
      colorFilters={[{ keypath: WARNING_LAYER, color: color ?? colors.Gray05 }]}
    />
  )
}
