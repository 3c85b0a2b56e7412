/*
 * Shows the statistics block in three states: every figure known, nothing but an empty ratio, and
 * a trader without a single loss whose ratio of 0 comes without an accuracy.
 */
import { Accuracy, type ProfileAnalytics } from '@/core/profiles/profile'
import { Look } from '@/ui/gallery/Look'
import { ProfileStatistics } from './ProfileStatistics'

/**
 * The third look spreads this record and replaces the wins, the losses and the ratio, so a change
 * here shows in two looks.
 */
const usual: ProfileAnalytics = {
  average_hold_seconds_per_month: 3600 * 31,
  average_trade_count_per_month: 1234.567,
  win_trade: 1,
  lose_trade: 2,
  volatility_per_month: 12_345.6,
  volatility_note: 'very_dangerous',
  max_draw_down_per_month: 18.4,
  max_draw_down_note: 'normal',
  sharpe_ratio: { sharpe_ratio: 1.5, accuracy: Accuracy.mid },
}

export const Gallery = () => (
  <>
    <Look name="all is known">
      <ProfileStatistics analytics={usual} />
    </Look>
    <Look name="nothing is known">
      <ProfileStatistics analytics={{ sharpe_ratio: {} }} />
    </Look>
    <Look name="a ratio without its accuracy, all trades won">
      <ProfileStatistics
        analytics={{ ...usual, win_trade: 3, lose_trade: 0, sharpe_ratio: { sharpe_ratio: 0 } }}
      />
    </Look>
  </>
)
