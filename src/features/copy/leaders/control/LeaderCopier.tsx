/*
 * Lists those who copy one leading key and sums up what they bring in. The title and the totals
 * come from the portfolio, the cards from the query for copiers, which `LeaderCopier` reads for
 * the count and `Copiers` for the list. Each record is spread into a `Copier`, while the expected
 * total goes through `expectedIncome`.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { Text } from '@/ui/Text/Text'
import type { CopierOfLeader, LeaderPortfolio } from '../api/leader'
import { useCacheGetLeaderPortfolio } from '../queries/leaderPortfolio'
import { MOST_COPIERS, useCacheGetCopiers } from '../queries/leading'
import { Copier } from './Copier'
import { expectedIncome } from './expectedIncome'

const text = textsOf('LeaderControl.LeaderControl.copiers')

/** A list that has reached its limit doesn't tell how many there are. */
const countOf = ({ length }: CopierOfLeader[], { copiers = 0 }: LeaderPortfolio) =>
  length < MOST_COPIERS ? length : Math.max(length, copiers)

/** Who copies a leading key, and what they bring in all. */
export function LeaderCopier({ copyLeaderId }: { copyLeaderId: string }) {
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  // Undefined until the list is there, and the count is left out until then. Below `MOST_COPIERS`
  // the length of the list is exact; at the limit the larger of that length and the portfolio's
  // number is shown, so an outdated portfolio can't push the count below the cards on the page.
  const { copiers } = useCacheGetCopiers(copyLeaderId)
  const { currency } = useCurrency()
  // The totals can't be shown without the portfolio, so the block waits for it as a whole.
  if (!leader) return null
  // The limit is added only when it is known: 3 copiers with a `max_copiers` of 10 read "3/10",
  // without it just "3".
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <Text role="heading" aria-level={2} font="bodyTitle">
          {text('title')}
        </Text>
        {copiers && (
          <Text>
            <Text weight="bold">{countOf(copiers, leader)}</Text>
            {leader.max_copiers !== undefined && `/${leader.max_copiers}`}
          </Text>
        )}
      </View>
      <Copiers copyLeaderId={copyLeaderId} />
      <Divider />
      <LabelValueRow label={text('aum.title')} value={displayBalance(currency, leader.aum)} />
      <LabelValueRow
        label={text('pnl.title')}
        value={displayBalance(currency, leader.total_earning)}
        color="Brown_Shade"
      />
      <LabelValueRow
        label={text('expected.income.title')}
        tooltip={{
          id: 'copyLeader_control__expected_income',
          content: text('expected.income.desc'),
        }}
        value={expectedIncome(currency, leader.expected_pay)}
        color="Gray02"
      />
    </View>
  )
}

function Copiers({ copyLeaderId }: { copyLeaderId: string }) {
  const { colors } = useAppTheme()
  // The whole load goes to `Loaded`, so waiting or failing concerns the list alone and the totals
  // below stay visible. An empty list is a valid answer and gets its own view. `key_id` has to be
  // unique in the list, as React tells the cards apart by it.
  return (
    <Loaded load={useCacheGetCopiers(copyLeaderId)} placeholder={<Loading isLoading />}>
      {copiers =>
        copiers.length === 0 ? (
          <EmptyView
            icon={<Icon name="users-three" size={40} color={colors.Gray04} />}
            text={text('empty')}
          />
        ) : (
          copiers.map(copier => <Copier key={copier.key_id} {...copier} />)
        )
      }
    </Loaded>
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.spacing_10 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
