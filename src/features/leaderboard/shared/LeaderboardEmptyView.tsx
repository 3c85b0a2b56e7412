import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { COPY_ITEM_HEIGHT, USER_ITEM_HEIGHT } from './layout'
import { LeaderboardCopyLeaderItemPlaceHolder } from './rows/LeaderboardCopyLeaderItemPlaceHolder'
import { LeaderboardUserItemPlaceHolder } from './rows/LeaderboardUserItemPlaceHolder'
import type { RankItemType } from './rows/rankItemType'

type Props = {
  itemType: RankItemType | 'copy'
  /** Why the list isn't there yet. */
  failure?: Error
  refetch: () => unknown
}

/** Fills a page while its list is loaded for the first time, and says so when that fails. */
export function LeaderboardEmptyView({ itemType, failure, refetch }: Props) {
  const { height } = useWindowDimensions()
  if (failure) return <LoadFailed failure={failure} onTryAgain={refetch} />

  const placesFor = (itemHeight: number, columns = 1) =>
    Array.from({ length: Math.floor(height / itemHeight) * columns }, (_, place) => place)

  if (itemType !== 'copy') {
    return placesFor(USER_ITEM_HEIGHT).map(row => (
      <LeaderboardUserItemPlaceHolder key={row} itemType={itemType} />
    ))
  }
  return (
    <View style={styles.cards}>
      {placesFor(COPY_ITEM_HEIGHT, 2).map(card => (
        <View key={card} style={styles.cell}>
          <LeaderboardCopyLeaderItemPlaceHolder isLeft={card % 2 === 0} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', marginBottom: 10 },
})
