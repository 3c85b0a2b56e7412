/*
 * Sums up the pending invoices as a highlighted total, split by user where that tells more, with a
 * link to the payment page. Both figures are worked out anew from the list on each render by the
 * helpers in dues, so there is no total of its own to keep in step.
 */
import { StyleSheet, View } from 'react-native'
import { displayUSDBalance } from '@/core/display/money'
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { usePaymentPage } from '@/features/copy/shared/usePaymentPage'
import { textsOf } from '@/i18n/getMessage'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Loading } from '@/ui/Loading/Loading'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { duesPerUser, totalDue } from './dues'
import { HighlightedAmount } from './HighlightedAmount'

const text = textsOf('Invoice.InvoiceList.totalPayment')

type Props = {
  pendingInvoiceList: PaymentInvoice[]
}

/** What is to be paid in all, by whom, and where. */
export function InvoiceListHeader({ pendingInvoiceList }: Props) {
  const { isMe } = useUserKey()
  const { openPaymentPage, isOpening } = usePaymentPage()
  // The list may be empty, since InvoiceList draws this header for any loaded pending list.
  const due = totalDue(pendingInvoiceList)
  const dues = duesPerUser(pendingInvoiceList, isMe)

  // The event is sent before the page is opened. The promise is dropped on purpose: progress is
  // shown through isOpening.
  const pay = () => {
    sendEvent('Invoice__user_invoice_history_website')
    void openPaymentPage('account/invoice')
  }
  return (
    <View style={styles.header}>
      <Text font="bodyTitle" color="Gray02">
        {text('title')}
      </Text>
      <HighlightedAmount text={displayUSDBalance(due)} />
      {dues.some(({ isMine }) => !isMine) && (
        <View style={styles.dues}>
          {dues.map(({ user_id, user_nickname: name, isMine, amountDue }) => (
            <LabelValueRow
              key={user_id}
              label={isMine ? text('me') : text('other', { name })}
              value={displayUSDBalance(amountDue)}
            />
          ))}
        </View>
      )}
      {due > 0 && (
        <TagStyleText onPress={pay} font="bodySmall" color="Gray02" style={styles.text}>
          {text('weblink')}
        </TagStyleText>
      )}
      <View style={styles.opening}>{isOpening && <Loading isLoading size={16} />}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  dues: { alignSelf: 'stretch', gap: spacing.spacing_05, paddingVertical: spacing.spacing_10 },
  text: { textAlign: 'center' },
  opening: { height: 16 },
})
