/*
 * Lets the user pick a ranking period in a filter sheet. The owner keeps the chosen period and
 * passes it in; the sheet hands its pending choice to the options, which mark it and report a new
 * one through `choose`. A change that the sheet reports is logged first and then passed to the
 * owner.
 */
import { sendEvent } from '@/core/telemetry/events'
import type { RankType } from '@/features/rankings/api/rank'
import { getPeriodOptions } from '@/features/rankings/shared/rankFilter'
import { getMessage } from '@/i18n/getMessage'
import { FilterOptions, FilterSheet } from '@/ui/FilterSheet/FilterSheet'
import type { Sheet } from '@/ui/shared/bottomSheets'

type Props = { sheet: Sheet; period: RankType; onSelect: (period: RankType) => void }

/** Over which period copy leaders are ranked. */
export function FilterModal({ sheet, period, onSelect }: Props) {
  // The event gets the whole object, the owner just the period. LeaderFilter logs an event of its
  // own in `onSelect`, so a choice made there sends two.
  const change = (next: { period: RankType }) => {
    sendEvent('copyleaderboard_rank__sort_option', next)
    onSelect(next.period)
  }
  return (
    <FilterSheet
      sheet={sheet}
      name="CopyLeaderboard Filter Option"
      chosen={{ period }}
      onChange={change}
    >
      {(pending, choose) => (
        <FilterOptions
          title={getMessage('Rank.RankFilterModal.period')}
          options={getPeriodOptions()}
          selectId={pending.period}
          onSelect={id => choose({ period: id })}
        />
      )}
    </FilterSheet>
  )
}
