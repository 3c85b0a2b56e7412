import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { OwnTheme } from '@/core/theme/useAppTheme'
import { useCardField } from './card'

export const CARD = { width: 300, height: 500 }

/** The ground of either side. */
export function CardFace({ children }: { children: ReactNode }) {
  const { face, theme, ornament } = useCardField('type')
  return (
    <LinearGradient colors={face} style={styles.face}>
      <Svg {...CARD} style={StyleSheet.absoluteFill} aria-hidden>
        {[230, 170, 110].map(radius => (
          <Circle key={radius} cx={290} cy={470} r={radius} fill={ornament} />
        ))}
      </Svg>
      <OwnTheme theme={theme}>{children}</OwnTheme>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  face: { ...CARD, padding: 20, borderRadius: 20, overflow: 'hidden' },
})
