import { memo } from 'react'
import type { ColorValue, StyleProp, ViewStyle } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { LottieAnimation } from '../LottieAnimation/LottieAnimation'
import { Sign } from '../platform/Sign'
import { spinner, SPINNER_LAYER } from './spinner'

type Props = {
  isLoading?: boolean
  size?: number
  color?: ColorValue
  style?: StyleProp<ViewStyle>
}

export const Loading = memo(function Loading({ isLoading, size = 40, color, style }: Props) {
  const { colors } = useAppTheme()
  if (!isLoading) return null
  const square = { width: size, height: size }
  return (
    <Sign
      role="progressbar"
      aria-label={getMessage('Spoken.loading')}
      style={[square, { alignSelf: 'center' }, style]}
    >
      <LottieAnimation
        source={spinner}
        style={square}
        colorFilters={[{ keypath: SPINNER_LAYER, color: color ?? colors.Primary }]}
      />
    </Sign>
  )
})
