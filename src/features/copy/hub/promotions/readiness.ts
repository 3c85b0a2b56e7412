import { ONE_DAY_SECONDS } from '@/core/config/constants'
import { isSomething } from '@/core/display/decimals'
import { displayPercent } from '@/core/display/numbers'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import type { ProfileKeySummary } from '@/core/profiles/profile'
import { LeadState, type LeaderJoinKey } from '@/features/copy/leaders/api/leader'
import { mayLead } from '@/features/copy/leaders/shared/mayLead'

/** A result of fewer days is luck. */
const SEASONED = 7 * ONE_DAY_SECONDS

type Known = {
  exchanges: Pick<ExchangeRecord, 'name' | 'is_copybot_allowed'>[]
  keys?: Pick<ProfileKeySummary, 'exchange' | 'start_at' | 'profit_rate'>[]
  joinKeys: Pick<LeaderJoinKey, 'lead_state'>[]
  /** In seconds. */
  now: number
}

/** How far a user is from leading. */
export function readinessOf({ exchanges, keys = [], joinKeys, now }: Known) {
  const supported = keys.filter(key =>
    exchanges.some(({ name, is_copybot_allowed }) => is_copybot_allowed && name === key.exchange),
  )
  const seasoned = supported.filter(({ start_at }) => start_at + SEASONED < now)
  const best = Math.max(0, ...seasoned.map(({ profit_rate }) => profit_rate))
  return {
    /** Whether there is a key at an exchange where leaders can be copied. */
    hasKey: supported.length > 0,
    /** Whether it only takes time until one may lead. */
    isWaiting:
      joinKeys.some(({ lead_state }) => lead_state?.[0] === LeadState.timeNotYet) &&
      !joinKeys.some(mayLead),
    /** The best result of a key, in percent; 0 when there is none to speak of. */
    profit: isSomething(displayPercent(best)) ? best : 0,
  }
}
