import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IS_NARROW } from '@/core/config/constants'
import { spacing } from '@/core/theme/theme'

type Props = {
  children: ReactNode
  /** The first filter stands at the left, the last at the right. */
  isSpread?: boolean
}

/** Holds the filters above a list. */
export const FilterRow = ({ children, isSpread = false }: Props) => (
  <View style={[styles.row, isSpread && styles.spread]}>{children}</View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: IS_NARROW ? spacing.spacing_05 : spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  spread: { justifyContent: 'space-between' },
})
