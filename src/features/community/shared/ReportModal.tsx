import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { showToast } from '@/core/feedback/showToast'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'

/** What a report is about. */
export enum ReportType {
  User = 0,
  Content = 1,
}

/** Takes the reason why somebody is reported. It reaches the service's team by its event. */
export const ReportModal = ({ sheet }: { sheet: Sheet }) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Report"
    title={getMessage('Report.ReportModal.title')}
    enablePanDownToClose={false}
    contentStyle={styles.content}
  >
    <ReportForm close={sheet.close} />
  </ZelBottomSheetModal>
)

function ReportForm({ close }: { close: () => void }) {
  const [reason, setReason] = useState('')
  const submit = () => {
    sendEvent('report__confirm', { type: ReportType.User, content: reason })
    showToast({
      type: 'default',
      iconType: 'success',
      text: getMessage('Report.ReportModal.toast.text.success'),
    })
    close()
  }
  return (
    <>
      <ZelTextInput
        multiline
        textAlignVertical="top"
        placeholder={getMessage('Report.ReportModal.content.placeholder')}
        value={reason}
        onChangeText={setReason}
        textInputStyle={styles.field}
      />
      <View style={styles.buttons}>
        <ZelButton
          type="border"
          widthSize="full"
          text={getMessage('Report.ReportModal.button.text.cancel')}
          onPress={close}
        />
        <ZelButton
          type="primary"
          widthSize="full"
          text={getMessage('Report.ReportModal.button.text.submit')}
          onPress={submit}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_20, padding: spacing.spacing_20, paddingBottom: 80 },
  field: { minHeight: 180, maxHeight: 220 },
  buttons: { flexDirection: 'row', gap: spacing.spacing_10 },
})
