import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Text } from '../Text/Text'

export type BadgeType = 'large' | 'small' | 'new' | 'warning'

type Props = {
  type?: BadgeType
  position?: 'top' | 'bottom'
  count?: number
  /** The icon that the badge sits on. */
  SVG?: ReactNode
  /** The icon's size. `extraSpaceVer` moves the badge to the left and `extraSpaceHor` along the height. */
  size: { width: number; height: number; extraSpaceVer?: number; extraSpaceHor?: number }
  smallBadgeStyle?: StyleProp<ViewStyle>
  largeBadgeStyle?: StyleProp<ViewStyle>
  largeTextStyle?: StyleProp<TextStyle>
}

// As bold as the letters of the other badges, which an icon this small is not.
const EXCLAMATION_MARK =
  'M4 1.7a1 1 0 0 1 2 0L5.8 5.6a.8.8 0 0 1-1.6 0ZM5 7.3a1 1 0 1 1 0 2 1 1 0 0 1 0-2Z'

/** An icon with a red mark at its corner. */
export function ZelBadge({ SVG, size, position = 'top', ...badge }: Props) {
  const { width, height, extraSpaceVer = 0, extraSpaceHor = 0 } = size
  const left = width - width / 3 - extraSpaceVer
  const vertical = height - height / 3 - extraSpaceHor
  return (
    <View>
      {SVG}
      <View
        style={[
          styles.place,
          { left },
          position === 'top' ? { bottom: vertical } : { top: vertical },
        ]}
      >
        <Badge {...badge} />
      </View>
    </View>
  )
}

function Badge({
  type = 'large',
  count,
  smallBadgeStyle,
  largeBadgeStyle,
  largeTextStyle,
}: Omit<Props, 'SVG' | 'size' | 'position'>) {
  const { Red_Shade, White } = useAppTheme().colors
  const red = { backgroundColor: Red_Shade, borderRadius: rounded.radius_full }
  if (type === 'small') return <View style={[styles.dot, red, smallBadgeStyle]} />
  if (type === 'warning') {
    return (
      <View style={[styles.warning, red, largeBadgeStyle]}>
        <Svg width={10} height={10} viewBox="0 0 10 10" aria-hidden>
          <Path d={EXCLAMATION_MARK} fill={White} />
        </Svg>
      </View>
    )
  }
  if (type !== 'new' && (type !== 'large' || !count)) return null

  const isWide = String(count ?? 'new').length > 1
  return (
    <View style={[styles.pill, red, { paddingHorizontal: isWide ? 4 : 5 }, largeBadgeStyle]}>
      <Text
        numberOfLines={1}
        ellipsizeMode="clip"
        style={[styles.text, { color: White }, type === 'large' && largeTextStyle]}
      >
        {type === 'new' ? 'N' : count}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  // Wider than any badge: the icon under it must not limit how much of a count shows.
  place: { position: 'absolute', width: 80, flexDirection: 'row', pointerEvents: 'none' },
  dot: { width: 5, height: 5 },
  warning: { padding: spacing.spacing_02 },
  pill: { paddingVertical: spacing.spacing_03 - 0.3 },
  text: {
    fontSize: 8,
    lineHeight: 9,
    fontWeight: '700',
    letterSpacing: -0.04,
    textAlign: 'center',
    includeFontPadding: false,
  },
})
