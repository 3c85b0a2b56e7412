import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { formatDate } from '@/core/display/dates'
import { navigate } from '@/core/navigation/navigation'
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { UnpaidInvoiceDrawing } from './UnpaidInvoiceDrawing'
import { useNextPrompt } from './useNextPrompt'

type Props = { sheet: Sheet<PaymentInvoice>; onNextEvent: () => void }

/** Reminds of an unpaid invoice. */
export function UnpaidInvoiceModal({ sheet, onNextEvent }: Props) {
  const { onOpen, leave, goOn } = useNextPrompt(onNextEvent)
  const { isMe } = useUserKey()

  const openInvoices = () => {
    leave()
    sheet.close()
    sendEvent('unpaid_invoice_banner__invoiceList_button_pressed')
    navigate(SCREEN.ProfileMine, { screen: SCREEN.InvoiceList })
  }
  const end = () => {
    sendEvent('unpaid_invoice_banner__modal_dismissed')
    goOn()
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Unpaid Invoice Banner"
      contentStyle={styles.content}
      onOpen={onOpen}
      onDismiss={end}
    >
      {({ due_at, user_id, user_nickname: name }) => (
        <>
          <View style={styles.head}>
            <View style={styles.texts}>
              <Text font="headline" role="heading" aria-level={2}>
                {getMessage('UnpaidInvoiceModal.unpaid.title')}
              </Text>
              <Text font="bodySmall" color="Gray02">
                {getMessage('UnpaidInvoiceModal.unpaid.date', {
                  date: formatDate(
                    due_at,
                    getMessage('utils.common.getRelativeTime.dateWithTime.format'),
                  ),
                })}
              </Text>
            </View>
            <UnpaidInvoiceDrawing />
          </View>
          <Text color="Gray02">
            {isMe(user_id)
              ? getMessage('UnpaidInvoiceModal.unpaid.desc').trim()
              : getMessage('UnpaidInvoiceModal.unpaid.desc.other', { name })}
          </Text>
          <View>
            <ZelButton
              type="primary"
              text={getMessage('UnpaidInvoiceModal.button')}
              onPress={openInvoices}
            />
          </View>
        </>
      )}
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_15 },
  texts: { flex: 1, gap: spacing.spacing_05 },
})
