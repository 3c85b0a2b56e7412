import { ONE_DAY_SECONDS, ONE_HOUR_SECONDS } from '@/core/config/constants'
import { decimalOf } from '@/core/display/decimals'
import { formatComma } from '@/core/display/numbers'
import { textsOf } from '@/i18n/getMessage'

const text = textsOf('Profile.ProfileTradingStyleContainer')

/** How long coins are held: in days, or in hours when it is less than one. */
export const timeHeld = (seconds: number) =>
  seconds < ONE_DAY_SECONDS
    ? text('hours', { hours: formatComma(seconds / ONE_HOUR_SECONDS) })
    : decimalOf(seconds).div(ONE_DAY_SECONDS).toFixed(2) + text('days')
