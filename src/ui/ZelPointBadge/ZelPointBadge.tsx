import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Text } from '../Text/Text'

type Props = {
  children?: ReactNode
  point: number
  badgeContainerStyle?: StyleProp<ViewStyle>
  isBorder?: boolean
  isDisable?: boolean
}

/** A bright pill at the corner of its content: how many league points an action earns. */
export function ZelPointBadge({
  children,
  point,
  badgeContainerStyle,
  isBorder,
  isDisable,
}: Props) {
  return (
    <View>
      {children}
      {!isDisable && (
        <View style={[styles.pill, badgeContainerStyle, isBorder && styles.border]}>
          <Text font="caption3" style={styles.text}>
            +{point}LP
          </Text>
        </View>
      )}
    </View>
  )
}

// The same in both themes.
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: -9,
    right: 0,
    backgroundColor: '#EBFF72',
    borderWidth: 1,
    borderColor: '#EBFF72',
    borderRadius: rounded.radius_20,
    paddingVertical: spacing.spacing_02,
    paddingHorizontal: spacing.spacing_03,
    pointerEvents: 'none',
  },
  border: { borderColor: '#D8F525' },
  text: { fontWeight: '700', color: '#000000A6' },
})
