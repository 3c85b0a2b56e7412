/*
 * Draws an invoice as a card in a list and opens its page on a press. The payment state, worked
 * out once from status and paid, chooses the text, icon, colour, amount and date together. The
 * card and its placeholder both hand their contents to Cells, which gives them the same columns.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { IS_NARROW } from '@/core/config/constants'
import { formatDate } from '@/core/display/dates'
import { displayUSDBalance } from '@/core/display/money'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { dueOf, paymentStateOf } from './dues'

/**
 * Just the fields that the card reads, so the list's rows can be spread into it without being
 * complete invoices.
 */
type Props = Pick<PaymentInvoice, 'id' | 'status' | 'amount' | 'paid' | 'due_at' | 'paid_at'>

/** An invoice in a list: a paid one with what was paid and when, any other with what is due and by when. */
export function InvoiceItem({ id, status, amount, paid, due_at, paid_at }: Props) {
  const { colors } = useAppTheme()
  // Status and paid amount are judged together by the helper. Comparing status here alone could
  // differ from what the invoice's own page says.
  const state = paymentStateOf({ status, paid })
  const isPaid = state === 'paid'
  // The page gets only the id and loads the invoice itself, so it doesn't depend on the data of
  // this row. The event also carries amount and status as they were when pressed.
  const open = () => {
    navigate(SCREEN.Invoice, { id })
    sendEvent('invoice__detail', { id, amount, status })
  }
  return (
    <Pressable
      focusInside
      onPress={open}
      underlayColor={colors.Gray07}
      style={[styles.card, { backgroundColor: colors.Gray08 }]}
    >
      <Cells
        status={
          <View style={styles.status}>
            {isPaid && <Icon name="check" size={14} color={colors.Primary} />}
            <Text
              font="bodySmall"
              color={isPaid ? 'Gray02' : 'Red_Shade'}
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.shrink}
            >
              {getMessage(`Invoice.InvoiceItem.status.${state}`)}
            </Text>
          </View>
        }
        amount={
          <Text weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
            {displayUSDBalance(isPaid ? paid : dueOf({ amount, paid }))}
          </Text>
        }
        date={
          <Text
            font="bodySmall"
            color="Gray02"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.date}
          >
            {formatDate(isPaid ? paid_at : due_at, getMessage('utils.common.date.format'))}
          </Text>
        }
      />
    </Pressable>
  )
}

/** Stands in place of an invoice until the first ones are there. */
export function InvoiceItemPlaceholder() {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.card, { backgroundColor: colors.Gray08 }]}>
      <Cells
        status={<Shimmer width={40} height={14} />}
        amount={<Shimmer width={60} height={14} />}
        date={<Shimmer width={80} height={14} />}
      />
    </View>
  )
}

/**
 * Expects exactly these three cells, in this fixed order, followed by the caret. Status stays at
 * the left of its cell, while amount and date are set to the right.
 */
function Cells(cells: Record<'status' | 'amount' | 'date', ReactNode>) {
  const { colors } = useAppTheme()
  return (
    <>
      <View style={styles.cell}>{cells.status}</View>
      <View style={[styles.cell, styles.right]}>{cells.amount}</View>
      <View style={[styles.cell, styles.right]}>{cells.date}</View>
      <Icon name="caret-right" size={12} color={colors.Gray03} />
    </>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    minHeight: 54,
    marginHorizontal: spacing.spacing_20,
    marginBottom: spacing.spacing_10,
    paddingHorizontal: IS_NARROW ? spacing.spacing_10 : spacing.spacing_15,
    paddingVertical: spacing.spacing_10,
    borderRadius: rounded.radius_10,
  },
  cell: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  right: { alignItems: 'flex-end' },
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  shrink: { flexShrink: 1 },
  amount: { maxWidth: '100%', fontVariant: ['tabular-nums'] },
  date: { maxWidth: '100%' },
})
