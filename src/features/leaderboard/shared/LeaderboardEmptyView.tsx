import { StyleSheet, View } from 'react-native'
import { LeaderboardCopyLeaderItemPlaceHolder } from './rows/LeaderboardCopyLeaderItemPlaceHolder'
import { LeaderboardUserItemPlaceHolder } from './rows/LeaderboardUserItemPlaceHolder'
import type { RankItemType } from './rows/rankItemType'

/** Stands for one row of a page until its list is there. */
export const LeaderboardEmptyView = ({ itemType }: { itemType: RankItemType | 'copy' }) =>
  itemType === 'copy' ? (
    <View style={styles.cards}>
      <LeaderboardCopyLeaderItemPlaceHolder isLeft />
      <LeaderboardCopyLeaderItemPlaceHolder isLeft={false} />
    </View>
  ) : (
    <LeaderboardUserItemPlaceHolder itemType={itemType} />
  )

const styles = StyleSheet.create({ cards: { flexDirection: 'row', marginBottom: 10 } })
