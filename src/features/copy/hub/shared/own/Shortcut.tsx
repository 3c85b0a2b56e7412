import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelBadge } from '@/ui/ZelBadge/ZelBadge'

const SIZE = 24

type Props = {
  icon: IconName
  label: string
  /** Stands at the icon, unless it is 0. */
  count?: number
  /** Can't be had now; a press says why. */
  isOff?: boolean
  /** What it leads to is on its way. */
  isLoading?: boolean
  onPress: () => void
}

/** One of the ways on below a summary: a round icon over its label. */
export function Shortcut({
  icon,
  label,
  count = 0,
  isOff = false,
  isLoading = false,
  onPress,
}: Props) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      aria-label={count ? `${label.trim()} (${count})` : undefined}
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.area}
    >
      <View style={[styles.disc, { backgroundColor: colors.Card }]}>
        <ZelBadge
          SVG={
            isLoading ? (
              <Loading isLoading size={SIZE} />
            ) : (
              <Icon name={icon} size={SIZE} color={isOff ? colors.Gray04 : colors.Gray01} />
            )
          }
          size={{ width: SIZE, height: SIZE }}
          position="bottom"
          count={count}
          largeTextStyle={styles.count}
        />
      </View>
      <Text font="caption1" color={isOff ? 'Gray04' : 'Gray02'} style={styles.label}>
        {label.trim()}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', gap: spacing.spacing_07 },
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rounded.radius_full,
  },
  count: { fontWeight: '700' },
  label: { textAlign: 'center' },
})
