import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '../Icon/Icon'
import { Text } from '../Text/Text'
import { ZelTooltip } from '../ZelTooltip/ZelTooltip'

type Props = {
  /** Stands before the label. */
  icon?: ReactNode
  label: string
  /** Stands behind the label. */
  badge?: ReactNode
  /** A text, or whatever is drawn in its place. */
  value: ReactNode
  /** Of the value. */
  color?: ComponentProps<typeof Text>['color']
  /** For a line that sums up those above it. */
  isBold?: boolean
  /** For the one figure that the lines lead to. */
  isLarge?: boolean
  tooltip?: { id: string; title?: string; content: string }
  style?: StyleProp<ViewStyle>
}

/** What something is on the left, how much on the right. */
export function LabelValueRow({
  icon,
  label,
  badge,
  value,
  color = 'Gray01',
  isBold = false,
  isLarge = false,
  tooltip,
  style,
}: Props) {
  const { colors } = useAppTheme()
  const plainFont = isBold ? 'bodyMedium2_Bold' : 'bodyMedium2'
  const font = isLarge ? 'bodyTitle' : plainFont
  return (
    // A screen reader says both in one.
    <View screenReaderFocusable style={[styles.row, style]}>
      <View style={styles.label}>
        {icon}
        <Text font={font} color={isBold || isLarge ? 'Gray01' : 'Gray02'} style={styles.text}>
          {label}
        </Text>
        {badge}
        {tooltip && (
          <ZelTooltip {...tooltip}>
            <Icon name="info" size={12} color={colors.Gray02} />
          </ZelTooltip>
        )}
      </View>
      {typeof value === 'string' ? (
        // An amount never breaks: the label gives way.
        <Text
          font={font}
          color={color}
          style={[styles.value, value.includes(' ') ? styles.text : styles.whole]}
        >
          {value}
        </Text>
      ) : (
        value
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_15,
  },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  text: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  value: { textAlign: 'right', fontVariant: ['tabular-nums'] },
})
