import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useRef, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import type { RankFilter } from '../api/rank'
import { getRankFilterLabel } from '../shared/filter/rankFilter'
import { FilterRow } from '../shared/filter/FilterRow'
import { LeaderboardRankInfoModal } from './LeaderboardRankInfoModal'
import { RankFilterModal } from '../shared/filter/RankFilterModal'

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
  const filters = useRef<BottomSheetModal>(null)
  const info = useRef<BottomSheetModal>(null)

  const openFilters = () => {
    sendEvent(`leaderboard__${page}_filter`)
    filters.current?.present()
  }
  const openInfo = () => {
    sendEvent(`leaderboard__${page}_question`)
    info.current?.present()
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
      <RankFilterModal ref={filters} filter={filter} setFilter={setFilter} />
      <LeaderboardRankInfoModal ref={info} />
    </FilterRow>
  )
}

const styles = StyleSheet.create({ info: { marginLeft: 'auto' } })
