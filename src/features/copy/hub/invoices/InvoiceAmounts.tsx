/*
 * Shows the invoiced, paid and due amounts in a panel, with the payment state in words beneath.
 * The due amount and the state come from the shared helpers in dues, which the list's items use
 * too, so both screens agree.
 */
import { StyleSheet, View } from 'react-native'
import { displayUSDBalance } from '@/core/display/money'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Text } from '@/ui/Text/Text'
import { dueOf, paymentStateOf } from './dues'
import { panel } from './panel'

const text = textsOf('Invoice.Invoice.amount')

/** What is asked for, what of it was paid, and what is left. */
export function InvoiceAmounts({ invoice }: { invoice: PaymentInvoice }) {
  const { colors } = useAppTheme()
  const { amount, paid } = invoice
  const due = dueOf(invoice)
  return (
    <View style={[panel, { backgroundColor: colors.Gray08 }]}>
      <LabelValueRow label={text('invoice')} value={displayUSDBalance(amount)} />
      <LabelValueRow
        label={text('paid')}
        value={displayUSDBalance(paid)}
        color={amount === paid ? 'Primary_Shade' : 'Gray01'}
      />
      <LabelValueRow
        isLarge
        label={text('due')}
        value={displayUSDBalance(due)}
        color={due === 0 ? 'Gray01' : 'Red_Shade'}
      />
      <Text font="bodySmall" color="Gray02" style={styles.state}>
        {getMessage(`Invoice.Invoice.status.${paymentStateOf(invoice)}`)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ state: { textAlign: 'right' } })
