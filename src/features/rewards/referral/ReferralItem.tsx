/*
 * Lays out the rows of the table of referral payments: the payment itself, its placeholder while
 * loading, and the titles on top. All three hand their cells to `Columns`, which alone sets the
 * widths, so titles, shimmers and figures stand in line. A payment without an amount shows a dash
 * in place of the figure and the coin.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/display/dates'
import { displayUSDBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { boldWeight } from '@/core/theme/typography'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import type { ReferralPaymentRecord } from '../api/referral'

/** What a friend's fee has brought. */
export const ReferralItem = ({ username, amount, coin, timestamp }: ReferralPaymentRecord) => (
  <Columns
    user={
      <Text font="bodySmall" numberOfLines={1}>
        {username}
      </Text>
    }
    amount={
      <Text font="bodySmall" weight="bold" style={styles.figure}>
        {amount === undefined ? '-' : `${displayUSDBalance(amount)} ${coin ?? ''}`}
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
        {formatDate(timestamp, getMessage('utils.common.date.format'))}
      </Text>
    }
  />
)

/**
 * The last shimmer is moved to the right edge, where the dates stand.
 */
export const ReferralItemPlaceholder = () => (
  <Columns
    user={<Shimmer width={90} height={14} />}
    amount={<Shimmer width={70} height={14} />}
    date={<Shimmer width={70} height={14} style={styles.end} />}
  />
)

export function ReferralListTitleHeader() {
  const { colors } = useAppTheme()
  // The name chooses the text and, for the date, the alignment to the right, as in the rows below.
  const title = (name: 'user' | 'earnings' | 'date') => (
    <Text font="caption1" color="Gray03" style={[styles.title, name === 'date' && styles.date]}>
      {getMessage(`Referral.ReferralListTitleHeader.${name}`)}
    </Text>
  )
  return (
    <View style={[styles.titles, { borderColor: colors.Gray07, backgroundColor: colors.Gray09 }]}>
      <Columns user={title('user')} amount={title('earnings')} date={title('date')} />
    </View>
  )
}

type ColumnsProps = { user: ReactNode; amount: ReactNode; date: ReactNode }

/**
 * The columns share the width as 1.2 : 1.2 : 1, after padding and gaps. Of 340 that gives 120, 120
 * and 100. The row takes a screen reader's focus as a whole, so that name, amount and date are
 * heard together.
 */
const Columns = ({ user, amount, date }: ColumnsProps) => (
  <View screenReaderFocusable style={styles.row}>
    <View style={styles.wide}>{user}</View>
    <View style={styles.wide}>{amount}</View>
    <View style={styles.narrow}>{date}</View>
  </View>
)

/**
 * `figure` gives all digits one width, so that amounts in different rows are easy to compare.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  wide: { flex: 1.2 },
  narrow: { flex: 1 },
  figure: { fontVariant: ['tabular-nums'] },
  date: { textAlign: 'right' },
  end: { alignSelf: 'flex-end' },
  title: { fontWeight: boldWeight },
  titles: { borderTopWidth: 1, borderBottomWidth: 1 },
})
