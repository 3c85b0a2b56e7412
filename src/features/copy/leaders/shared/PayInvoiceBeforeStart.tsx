import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

const pay = () => {
  sendEvent('pay_invoice_modal__invoice_btn_pressed')
  navigate(SCREEN.InvoiceList)
}

/** Leads to the invoice that has to be paid before another copy can start. */
export function PayInvoiceBeforeStart({ sheet }: { sheet: Sheet }) {
  const { colors } = useAppTheme()
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      title={getMessage('CopyLeader.PayInvoice.title')}
      contentStyle={styles.content}
    >
      <Icon name="warning-circle" size={30} color={colors.Red} style={styles.icon} />
      <Text style={styles.text}>{getMessage('CopyLeader.PayInvoice.desc')}</Text>
      <ZelButton type="primary" text={getMessage('CopyLeader.PayInvoice.btn')} onPress={pay} />
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
  },
  icon: { alignSelf: 'center' },
  text: { textAlign: 'center', marginBottom: spacing.spacing_15 },
})
