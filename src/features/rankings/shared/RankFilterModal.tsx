import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { FilterOptions, FilterSheet } from '@/ui/FilterSheet/FilterSheet'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { RankSortType, type RankFilter } from '../api/rank'
import { defaultOptions } from './options'
import { getPeriodOptions } from './rankFilter'

type Props = { sheet: Sheet; filter: RankFilter; setFilter: (filter: RankFilter) => void }

const getSortOptions = () =>
  (['profit', 'balance', 'aProfit'] as const).map(sort => ({
    id: RankSortType[sort],
    text: getMessage(`Rank.RankMainLeague.sort.${sort}`),
  }))

/** What a ranking is sorted by, and over which period. */
export function RankFilterModal({ sheet, filter, setFilter }: Props) {
  const { sortType = defaultOptions.sortType, period = defaultOptions.period } = filter

  const change = (next: typeof defaultOptions) => {
    setFilter(next)
    sendEvent('rank__sort_option', { sort_by: next.sortType, period: next.period })
  }

  return (
    <FilterSheet
      sheet={sheet}
      name="Rank Filter Option"
      chosen={{ sortType, period }}
      onChange={change}
    >
      {(pending, choose) => (
        <>
          <FilterOptions
            title={getMessage('Rank.RankFilterModal.sort')}
            options={getSortOptions()}
            selectId={pending.sortType}
            onSelect={id => choose({ sortType: id })}
          />
          <FilterOptions
            title={getMessage('Rank.RankFilterModal.period')}
            options={getPeriodOptions()}
            selectId={pending.period}
            disable={pending.sortType === RankSortType.balance}
            onSelect={id => choose({ period: id })}
          />
        </>
      )}
    </FilterSheet>
  )
}
