import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import type { LeaderKey } from '@/features/copy/leaders/api/leader'
import { textsOf } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { RowCard } from '../shared/own/cards'

const text = textsOf('CopyTrading.Leading.ListItem')

/** One leading key: what it brings, and how much of whose money follows it. */
export function LeadingListItem({
  id,
  copy_lead_name,
  thumbnail,
  exchange,
  total_paid,
  pending_pay = 0,
  aum,
  copier = 0,
  max_copier,
}: LeaderKey) {
  const { currency } = useCurrency()
  const open = () => {
    sendEvent('copyTrading_tab__leading_leader_item_pressed')
    navigate(SCREEN.LeaderControl, { id })
  }
  return (
    <RowCard name={copy_lead_name} thumbnail={thumbnail} exchange={exchange} onPress={open}>
      <View style={styles.line}>
        <View style={styles.income}>
          <Text font="caption1" color="Gray02">
            {text('income')}
          </Text>
          <Text font="display2" color="Brown_Shade" numberOfLines={1} adjustsFontSizeToFit>
            {displayBalance(currency, total_paid)}
          </Text>
        </View>
        <View style={styles.right}>
          <Text font="caption1" color="Gray02">
            {text('expected.income').trim()}
          </Text>
          <Text font="bodyTitle" color="Brown">
            {displayBalance(currency, Math.max(pending_pay, 0))}
          </Text>
        </View>
      </View>
      <View style={styles.line}>
        <View>
          <Text font="caption1" color="Gray02">
            {text('aum')}
          </Text>
          <Text weight="bold">{displayBalance(currency, aum)}</Text>
        </View>
        <View style={styles.right}>
          <Text font="caption1" color="Gray02">
            {text('copier')}
          </Text>
          <Text color="Gray02">
            <Text>{copier}</Text>
            {max_copier !== undefined && `/${max_copier}`}
          </Text>
        </View>
      </View>
    </RowCard>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: spacing.spacing_15,
  },
  income: { flex: 1 },
  right: { alignItems: 'flex-end' },
})
