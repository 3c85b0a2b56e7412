/*
 * Lists all alerts in a bottom sheet, each row with its details, its action button and, for kinds
 * that allow it, a link to ignore it. The caller owns the sheet and opens it; from here it is
 * closed when an action is chosen. The rows follow the alertList of the caller, so an ignored
 * alert goes as soon as that list no longer holds it.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { ImportantAlertRecord } from '../../shared/alerts/importantAlerts'
import { actionText, actOn } from './alertActions'
import { AlertIcon } from './AlertIcon'
import { AlertDetails } from './AlertText'
import { IgnoreLink } from './IgnoreLink'

type Props = { sheet: Sheet; alertList: ImportantAlertRecord[] }

/** Everything that needs an action, each with its own. */
export function AccountImportantAlertsModal({ sheet, alertList }: Props) {
  // Closes the sheet before the action starts, so that it doesn't stay open over whatever the
  // action brings up. Ignoring doesn't come through here: the sheet stays open, and the user can
  // go on to the next alert.
  const act = (alert: ImportantAlertRecord) => {
    sheet.close()
    actOn(alert)
  }
  return (
    <ZelBottomSheetModal sheet={sheet} name="Important Alerts" contentStyle={styles.content}>
      <View style={styles.title}>
        <AlertIcon />
        <Text role="heading" aria-level={2} font="headline">
          {getMessage('Account.ImportantAlert.title')}
        </Text>
      </View>
      {alertList.map(alert => (
        <View key={alert.id} style={styles.row}>
          <View style={styles.details}>
            <AlertDetails alert={alert} />
            <IgnoreLink alert={alert} isInModal />
          </View>
          <ZelButton
            type="fill"
            heightSize="small"
            widthSize="content"
            text={actionText(alert)}
            onPress={() => act(alert)}
          />
        </View>
      ))}
    </ZelBottomSheetModal>
  )
}

/**
 * The details take the free width, which keeps the buttons of all rows at the right edge however
 * long the texts are.
 */
const styles = StyleSheet.create({
  content: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  details: { flex: 1, gap: spacing.spacing_03 },
})
