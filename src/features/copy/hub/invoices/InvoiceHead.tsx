/*
 * Opens the invoice page with a badge for whose invoice it is, the highlighted amount and one
 * date. The badge depends on comparing the invoice's user_id with the signed-in user, the date on
 * the invoice's status.
 */
import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/display/dates'
import { displayUSDBalance } from '@/core/display/money'
import { useUserKey } from '@/core/session/currentUser'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { InvoiceStatus, type PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import { HighlightedAmount } from './HighlightedAmount'

/**
 * Common start of the keys of both date formats below.
 */
const times = 'utils.common.getRelativeTime'

/** Whose invoice it is, how much, and when it was made or paid. */
export function InvoiceHead({ invoice }: { invoice: PaymentInvoice }) {
  // The nickname is renamed to name because the badge text expects a placeholder value under that
  // key.
  const { status, created_at, paid_at, user_id, user_nickname: name } = invoice
  const { colors } = useAppTheme()
  // Decides both the wording and the background of the badge, so the two can't disagree.
  const isMine = useUserKey().isMe(user_id)
  return (
    <View style={styles.head}>
      <ZelTextBadge
        text={getMessage(`Invoice.Invoice.type.${isMine ? 'me' : 'other'}`, { name })}
        containerStyle={{ backgroundColor: isMine ? colors.Primary : colors.Gray02 }}
        textStyle={{ color: colors.Background }}
      />
      <HighlightedAmount text={displayUSDBalance(invoice.amount)} />
      <Text color="Gray02">
        {status === InvoiceStatus.paid
          ? getMessage('Invoice.Invoice.paymentDate', {
              date: formatDate(paid_at, getMessage(`${times}.date.format`)),
            })
          : formatDate(created_at, getMessage(`${times}.dateWithTime.format`))}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ head: { alignItems: 'center', gap: spacing.spacing_10 } })
