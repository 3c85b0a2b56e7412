import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/display/dates'
import { numberOf } from '@/core/display/decimals'
import { displayUSDBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { Text } from '@/ui/Text/Text'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import { panel } from './panel'
import { shareBeforeDiscount } from './shareBeforeDiscount'

/** Of an id that is too long, the last characters always show. */
const END = 4

/** Which profit of which period is shared with whom, and how the amount follows from it. */
export function InvoiceShare({ invoice }: { invoice: PaymentInvoice }) {
  const { colors } = useAppTheme()
  const width = usePhoneWidth()
  const { id, from_time, to_time, leader_name, period_profit, amount } = invoice
  const share = numberOf(invoice.cut_percent)
  const discount = numberOf(invoice.discount_percent)
  const fullShare = shareBeforeDiscount(share, discount)
  const dateOf = (time: string) =>
    formatDate(time, getMessage('utils.common.getRelativeTime.date.format'))
  const bold = (text: string, color: 'Primary_Shade' | 'Red_Shade') => (
    <Text weight="bold" color={color}>
      {text}
    </Text>
  )
  return (
    <View style={[panel, { backgroundColor: colors.Gray08 }]}>
      <View>
        <View style={styles.row}>
          <Text
            font="caption1"
            color="Gray03"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.wide}
          >
            {/* A browser would draw two plain blanks as one. */}
            {`${dateOf(from_time)} ~ \u00A0${dateOf(to_time)}`}
          </Text>
          <Text font="caption1" color="Gray03" style={styles.whole}>
            {getMessage('Invoice.Invoice.id')}
          </Text>
        </View>
        <View style={styles.row}>
          <Text font="bodyTitle" numberOfLines={1} style={styles.wide}>
            {leader_name}
          </Text>
          <InvoiceId id={id} width={width / 4} />
        </View>
      </View>
      <LabelValueRow
        label={getMessage('Invoice.Invoice.pnl')}
        value={bold(displayUSDBalance(period_profit), 'Primary_Shade')}
      />
      <LabelValueRow
        label={getMessage('Invoice.Invoice.share')}
        badge={
          discount !== 0 && (
            <ZelTextBadge
              text={getMessage('Invoice.Invoice.discont.referral')}
              containerStyle={[styles.badge, { backgroundColor: colors.Primary_Tint01 }]}
              textStyle={{ color: colors.Primary_Shade }}
              rightIcon={<Icon name="gift" size={12} color={colors.Primary_Shade} />}
            />
          )
        }
        value={
          <View style={styles.share}>
            {fullShare !== undefined && (
              <>
                <Text color="Gray03" style={styles.former}>{`${fullShare}%`}</Text>
                <Icon name="arrow-right" size={12} color={colors.Gray03} />
              </>
            )}
            {bold(`${share}%`, 'Red_Shade')}
          </View>
        }
      />
      <LabelValueRow
        label={getMessage('Invoice.Invoice.fee')}
        value={bold(displayUSDBalance(amount), 'Red_Shade')}
      />
    </View>
  )
}

/** Shortened in the middle, since ids begin alike. */
const InvoiceId = ({ id, width }: { id: string; width: number }) => (
  <View accessible aria-label={id} role="img" style={[styles.id, { width }]}>
    <Text numberOfLines={1} style={styles.shrink}>
      {id.slice(0, -END)}
    </Text>
    <Text style={styles.whole}>{id.slice(-END)}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  wide: { flexGrow: 1, flexShrink: 1 },
  shrink: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  id: { flexDirection: 'row', justifyContent: 'flex-end' },
  badge: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
  share: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  former: { textDecorationLine: 'line-through' },
})
