import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { RankFilter } from '@/features/rankings/api/rank'
import { getRankFilterLabel } from '@/features/rankings/shared/rankFilter'
import { RankFilterModal } from '@/features/rankings/shared/RankFilterModal'
import { getMessage } from '@/i18n/getMessage'
import { FilterRow } from '@/ui/FilterRow/FilterRow'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { LeaderboardRankInfoModal } from './LeaderboardRankInfoModal'

type Props = {
  /** The page's name in its events. */
  page: 'all' | 'mine'
  filter: RankFilter
  setFilter: (filter: RankFilter) => void
  /** Further filters, before the own ones. */
  children?: ReactNode
}

/** Sets how a ranking is sorted, and explains why somebody may not be in it. */
export function RankFilterBar({ page, filter, setFilter, children }: Props) {
  const { colors } = useAppTheme()
  const filters = useBottomSheetModal()
  const info = useBottomSheetModal()

  const openFilters = () => {
    sendEvent(`leaderboard__${page}_filter`)
    filters.open()
  }
  const openInfo = () => {
    sendEvent(`leaderboard__${page}_question`)
    info.open()
  }

  return (
    <FilterRow>
      {children}
      <ZelSelectBoxSmall
        boxCase="bottomSheet"
        selectedOption={getRankFilterLabel(filter)}
        onSelect={openFilters}
      />
      <Pressable
        hitSlop={14}
        onPress={openInfo}
        aria-label={getMessage('Spoken.rankInfo')}
        style={styles.info}
      >
        <Icon name="question" size={16} color={colors.Gray03} />
      </Pressable>
      <RankFilterModal sheet={filters} filter={filter} setFilter={setFilter} />
      <LeaderboardRankInfoModal sheet={info} />
    </FilterRow>
  )
}

const styles = StyleSheet.create({ info: { marginLeft: 'auto' } })
