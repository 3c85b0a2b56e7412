/*
 * Draws a small warning mark over the corner of whatever holds it, as long as useImportantAlerts
 * returns at least one alert.
 */
import { StyleSheet } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Sign } from '@/ui/platform/Sign'
import { useImportantAlerts } from './useImportantAlerts'

/** Marks the account tab while something there needs an action. */
export function TabAccountAlertBadge() {
  const { colors } = useAppTheme()
  const { alertList } = useImportantAlerts()
  // The list is also empty for a signed-out user, so no mark is drawn then.
  if (alertList.length === 0) return null
  return (
    <Sign
      aria-label={getMessage('Account.ImportantAlert.title')}
      style={[styles.badge, { backgroundColor: colors.Red_Shade, borderColor: colors.Background }]}
    >
      <Icon name="warning" filled size={7.14} color={colors.White} />
    </Sign>
  )
}

/**
 * The border lies inside the 13 points, which leaves 11 for the icon of 7.14.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: -4,
    bottom: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 13,
    height: 13,
    borderWidth: 1,
    borderRadius: rounded.radius_full,
  },
})
