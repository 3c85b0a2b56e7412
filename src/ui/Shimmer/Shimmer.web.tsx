import { useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { PERIOD } from './period'
import type { Shimmer as Native } from './Shimmer'
import { useShimmer } from './useShimmer'

/** A first screen is full of such shapes: the browser moves them without any work of the page's. */
export const Shimmer: typeof Native = ({ width, height, style }) => {
  const { colors } = useAppTheme()
  const { shimmerColors } = useShimmer()
  const [delay] = useState(() => -(performance.now() % PERIOD))
  const [from, through, to] = shimmerColors
  const band = {
    backgroundImage: `linear-gradient(90deg, ${from} 33%, ${through} 50%, ${to} 67%)`,
    animationDelay: `${delay}ms`,
  }
  return (
    <View
      aria-hidden
      style={[styles.shape, { width, height, backgroundColor: colors.Gray09 }, style]}
    >
      <View style={[styles.band, band as ViewStyle]} />
    </View>
  )
}

const sweep = {
  animationKeyframes: {
    '0%': { transform: 'translateX(-33.3%)' },
    '100%': { transform: 'translateX(33.3%)' },
  },
  animationDuration: `${PERIOD}ms`,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as ViewStyle

const styles = StyleSheet.create({
  shape: { overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, left: '-100%', width: '300%', ...sweep },
})
