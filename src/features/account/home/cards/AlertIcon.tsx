/*
 * Draws the white warning sign on a red disc that marks both the alert box and the heading of the
 * sheet.
 */
import { StyleSheet, View } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'

export function AlertIcon() {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.disc, { backgroundColor: colors.Red_Shade }]}>
      <Icon name="warning" filled size={16} color={colors.White} />
    </View>
  )
}

/**
 * The 16 wide sign is centred in 28, which leaves 6 on each side. The emoji of the daily report is
 * given the same 28, so change both together.
 */
const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: rounded.radius_full,
  },
})
