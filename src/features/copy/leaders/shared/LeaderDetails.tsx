/*
 * Stacks the sections of a leader's page in a fixed order, first the figures and then the lists.
 * The sections get nothing but `copyLeaderId`, spread from the props, so a prop added here would
 * reach all of them.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { CopyLeaderGraphContainer } from './details/CopyLeaderGraphContainer'
import { CurrentAsset } from './details/CurrentAsset'
import { CurrentBalanceAUM } from './details/CurrentBalanceAUM'
import { CurrentPosition } from './details/CurrentPosition'
import { Earnings } from './details/Earnings'
import { History } from './details/History'
import { LeaderProfit } from './details/LeaderProfit'
import { TradingStyle } from './details/TradingStyle'

/** What a leader earned, risked and holds. The screen around it loads the leader's record. */
export const LeaderDetails = (leader: { copyLeaderId: string }) => (
  <View style={styles.details}>
    <LeaderProfit {...leader} />
    <CopyLeaderGraphContainer {...leader} />
    <TradingStyle {...leader} />
    <CurrentBalanceAUM {...leader} />
    <View style={styles.lists}>
      <CurrentAsset {...leader} />
      <CurrentPosition {...leader} />
      <Earnings {...leader} />
      <History {...leader} />
    </View>
  </View>
)

/**
 * The side padding belongs to the lists alone. The sections above them get the full width and have
 * to bring any margin of their own.
 */
const styles = StyleSheet.create({
  details: { gap: spacing.spacing_20 },
  lists: { gap: spacing.spacing_30, paddingHorizontal: spacing.spacing_20 },
})
