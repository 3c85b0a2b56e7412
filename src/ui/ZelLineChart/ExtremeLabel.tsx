import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { clamp } from '../shared/clamp'
import { Text } from '../Text/Text'

const HEIGHT = 23
const GUTTER = 3

type Props = {
  text: string
  /** The point that the text names. */
  x: number
  y: number
  /** The width of the drawing, which the text keeps to. */
  width: number
  isAbove?: boolean
}

export function ExtremeLabel({ text, x, y, width, isAbove = false }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const [ownWidth, setOwnWidth] = useState(0)
  const left = clamp(x - ownWidth / 2, 0, width - ownWidth)
  const top = isAbove ? y - GUTTER - HEIGHT : y + GUTTER
  return (
    <Text
      numberOfLines={1}
      style={[styles.label, { left, top, opacity: ownWidth ? 1 : 0 }]}
      onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}
    >
      {text}
    </Text>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    label: {
      ...typography.caption3,
      position: 'absolute',
      height: HEIGHT,
      lineHeight: HEIGHT,
      fontWeight: '700',
      color: colors.Gray01,
    },
  })
