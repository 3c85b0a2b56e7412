/*
 * Sums up the alerts in one red box. A single alert is shown with its text, its action and, where
 * its kind allows it, a link to ignore it; several become one line with their number, which opens
 * a sheet that lists them all. The list belongs to the parent, so once an alert is ignored the box
 * changes shape with the next list it is given.
 */
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { ImportantAlertRecord } from '../../shared/alerts/importantAlerts'
import { AccountImportantAlertsModal } from './AccountImportantAlertsModal'
import { actionText, actOn } from './alertActions'
import { AlertIcon } from './AlertIcon'
import { AlertText } from './AlertText'
import { IgnoreLink } from './IgnoreLink'

type Props = { alertList: ImportantAlertRecord[] }

/** What needs an action: one alert in full, of several how many. */
export function AccountImportantAlerts({ alertList }: Props) {
  const { colors } = useAppTheme()
  const sheet = useBottomSheetModal()
  // An empty list has no first alert, and then neither box nor sheet is drawn. The hooks stand
  // above this line because they must run in that case too.
  const [alert] = alertList
  if (!alert) return null

  const openAll = () => {
    sendEvent('account_multi_important_alert_box_pressed')
    sheet.open()
  }
  // Both shapes use the same box, so going from two alerts to one changes the content but not the
  // frame.
  const box = [styles.box, { backgroundColor: colors.Red_Tint01 }]
  // The sheet stands beside the box in both cases, not within the branch for several alerts. If
  // one of two is ignored in the open sheet, the box switches to its single shape while the sheet
  // stays mounted with the alert that is left.
  return (
    <>
      {alertList.length === 1 ? (
        <View style={box}>
          <AlertIcon />
          <View style={styles.content}>
            <AlertText alert={alert} />
            <IgnoreLink alert={alert} />
          </View>
          <ZelButton
            type="fill"
            heightSize="small"
            widthSize="content"
            text={actionText(alert)}
            onPress={() => actOn(alert)}
          />
        </View>
      ) : (
        <Pressable activeOpacity={0.6} onPress={openAll} style={box}>
          <AlertIcon />
          <TagStyleText font="bodyMedium2" color="Gray01" style={styles.content}>
            {getMessage('Account.ImportantAlert.common.multi.alert', { count: alertList.length })}
          </TagStyleText>
          <Icon name="caret-right" size={14} color={colors.Gray02} />
        </Pressable>
      )}
      <AccountImportantAlertsModal sheet={sheet} alertList={alertList} />
    </>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_10,
  },
  content: { flex: 1 },
})
