/*
 * Shows a ranking of traders under a bar of filters, with the user's own row on top while that row
 * is out of sight in the list. The filter and the exchange together decide what the query loads.
 * Changing the filter may also clear the exchange, since some sort types can't be combined with
 * one.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { StorageKeys } from '@/core/storage/storageKeys'
import { RankSortType, type RankFilter } from '@/features/rankings/api/rank'
import { useCacheGetMainRank } from '@/features/rankings/queries/rank'
import { ExchangeSelectBox } from '@/features/rankings/shared/ExchangeSelectBox'
import { FILTERS_ALLOWANCE } from '@/features/rankings/shared/layout'
import { useStoredFilter } from '@/features/rankings/shared/rankFilter'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import {
  getMyRankFromProfile,
  hasOwnRank,
  isOutOfSight,
  useOwner,
  useRowsOnScreen,
} from '../shared/rows/ownRank'
import { RankList } from '../shared/rows/RankList'
import { RankFilterBar } from './RankFilterBar'
import { renderMyRankItem } from './renderMyRankItem'

const exchangeEvents = {
  open: 'leaderboard__all_exchange_menu',
  select: 'leaderboard__all_select_exchange',
}

/** The service ranks by these over all exchanges only. */
const isOfAllExchanges = ({ sortType }: RankFilter) =>
  sortType === RankSortType.balance || sortType === RankSortType.aProfit

/** The ranking of all traders. */
export function AllLeaderboard(page: LeaderboardPageProps) {
  const owner = useOwner()
  const [filter, setFilter] = useStoredFilter(StorageKeys.LeaderboardAllFilter)
  // The exchange lives only as long as this component, while the filter is kept under a storage
  // key.
  const [exchange, setExchange] = useState('')
  const ranking = useCacheGetMainRank(filter, owner.userId, exchange)
  const rowsOnScreen = useRowsOnScreen(FILTERS_ALLOWANCE)

  // This is worked out from the owner and the filter, not from the loaded rows, so the pinned row
  // doesn't depend on how far the list has been loaded.
  const ownRank = getMyRankFromProfile(owner, filter)
  // It is the place among all traders, and nobody tells the one among those of an exchange.
  const isPinned =
    !exchange && hasOwnRank(owner) && ownRank && isOutOfSight(ownRank.rank, rowsOnScreen)

  const changeFilter = (next: RankFilter) => {
    setFilter(next)
    // Otherwise an exchange chosen under another sort type would stay in the query while its
    // select box is disabled, and the user couldn't take it back.
    if (isOfAllExchanges(next)) setExchange('')
  }

  // The check for the pinned row includes `ownRank` itself, so there is a rank to draw wherever
  // the header is rendered. With an exchange chosen the header is null, even if the user has a
  // rank.
  return (
    <View style={styles.page}>
      <RankFilterBar page="all" filter={filter} setFilter={changeFilter}>
        <ExchangeSelectBox
          events={exchangeEvents}
          exchange={exchange}
          setExchange={setExchange}
          disable={isOfAllExchanges(filter)}
        />
      </RankFilterBar>
      <RankList
        {...page}
        load={ranking}
        chosenBy={[exchange, filter.sortType, filter.period].join()}
        itemType="all"
        rankType={filter.period}
        scoreType={filter.sortType}
        empty={<EmptyView text={getMessage('Leaderboard.all.empty')} />}
        header={isPinned ? renderMyRankItem(ownRank, filter) : null}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
