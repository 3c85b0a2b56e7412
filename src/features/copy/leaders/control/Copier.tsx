/*
 * Draws one copier's card from the record passed in as props: a head with picture, name and start
 * date, then rows for balance, profit, what the leader was paid and what is still expected.
 * Amounts are turned into text in the user's currency before they reach a row, and the expected
 * income comes from `expectedIncomeOf`. `LossPolicy` joins the head when `owed_earning` is above
 * 0; a missing value counts as 0 and leaves it out.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { formatDate } from '@/core/display/dates'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { useOverTime } from '@/ui/shared/useOverTime'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import type { CopierOfLeader } from '../api/leader'
import { expectedIncomeOf } from './expectedIncome'

const text = textsOf('LeaderControl.LeaderControl.copier.list.item')

/** Somebody who copies the leader, and what comes of it for both. */
export function Copier(copier: CopierOfLeader) {
  const theme = useAppTheme()
  const { currency } = useCurrency()
  // The default of -1 marks a payment that isn't known. Further down a negative amount becomes
  // '-', while 0 is shown as a real sum, so "nothing paid yet" and "unknown" stay apart.
  const { username, thumbnail, start_at, balance, pnl, profit_rate, paid_leader = -1 } = copier
  // This is finished text, not a number. The same text is printed and handed to the colour rule,
  // while the rate beside it is coloured by its own number.
  const earned = displayBalance(currency, pnl)
  // The wording depends on the clock as well as on the record: the same copier reads "(1 day)"
  // 47.9 hours before the payment and "(23 hours)" at 23.9 hours.
  const expected = useOverTime(() => expectedIncomeOf(currency, copier))
  return (
    <View style={[styles.card, { borderColor: theme.colors.Gray06 }]}>
      <View style={styles.head}>
        <ZelThumbnail uri={thumbnail} style={styles.picture} />
        <View style={styles.names}>
          <View style={styles.first}>
            <Text weight="bold" numberOfLines={1} style={styles.name}>
              {username}
            </Text>
            <Text font="bodySmall" color="Gray03">
              {formatDate(start_at, getMessage('utils.common.getRelativeTime.date.format'))}
            </Text>
          </View>
          {(copier.owed_earning ?? 0) > 0 && <LossPolicy />}
        </View>
      </View>
      <LabelValueRow label={text('balance.title')} value={displayBalance(currency, balance)} />
      <LabelValueRow
        label={text('profilt.title')}
        value={
          <Text style={[styles.figure, { color: getPriceUpDownColorMode(theme, earned) }]}>
            {earned}{' '}
            <Text style={[styles.figure, { color: getPriceUpDownColorMode(theme, profit_rate) }]}>
              ({displayPercent(profit_rate)}%)
            </Text>
          </Text>
        }
      />
      <LabelValueRow
        label={text('earn.title')}
        value={
          <Text weight="bold" style={styles.figure}>
            {paid_leader >= 0 ? displayBalance(currency, paid_leader) : '-'}
          </Text>
        }
      />
      <LabelValueRow label={text('expected.income.title')} value={expected} color="Gray02" />
    </View>
  )
}

function LossPolicy() {
  const { colors } = useAppTheme()
  // The short label and the title of the tooltip are two different messages: `text` looks below
  // the copier's list item, `getMessage` takes the full key.
  return (
    <ZelTooltip
      id="copyLeader_control__loss_recovery_policy"
      title={getMessage('LeaderControl.LeaderControl.loss.policy.title')}
      content={getMessage('LeaderControl.LeaderControl.loss.policy.body')}
    >
      <View style={styles.policy}>
        <Text font="caption1" color="Gray02" style={styles.shrink}>
          {text('loss.policy.title')}
        </Text>
        <Icon name="info" size={12} color={colors.Gray02} />
      </View>
    </ZelTooltip>
  )
}

/**
 * `first` has to stretch because `names` aligns its children to the start; without that the row
 * would be as wide as its content, and the name couldn't fill the space before the date. Tabular
 * digits keep the figures of neighbouring rows equally wide.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing_07,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.spacing_07 },
  picture: { width: 24, height: 24 },
  names: { flex: 1, alignItems: 'flex-start' },
  first: { alignSelf: 'stretch', flexDirection: 'row', gap: spacing.spacing_07 },
  name: { flex: 1 },
  policy: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
  shrink: { flexShrink: 1 },
  figure: { fontVariant: ['tabular-nums'], textAlign: 'right' },
})
