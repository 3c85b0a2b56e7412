import { SCREEN } from '@/app/routes'
import { displayPercent } from '@/core/display/numbers'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { useBlockCopyLeading } from '../shared/useBlockCopyLeading'
import type { readinessOf } from './readiness'
import { RoleBanner } from './RoleBanner'

const text = textsOf('CopyTrading.CopyLeadingPromotion.banner')

const start = () => {
  sendEvent('copyTrading_tap__leading_banner_start_btn_pressed')
  navigate(SCREEN.SelectKey)
}

/** Invites to lead, or tells how long that still takes. */
export function LeadingBanner({ hasKey, isWaiting, profit }: ReturnType<typeof readinessOf>) {
  const { isBlockedUser, getBlockUntilText } = useBlockCopyLeading()
  const isBlocked = isBlockedUser()
  const state = () => {
    if (isBlocked) return getMessage('CopyTrading.CopyLeading.blocked.date.desc')
    if (!hasKey) return text('no.api')
    if (isWaiting) return text('over.sevenDays')
    return profit > 0
      ? text('profit.positive', { value: displayPercent(profit) })
      : text('profit.negative')
  }
  return (
    <RoleBanner
      role="leader"
      title={getBlockUntilText()}
      text={state()}
      needsExchange={!hasKey}
      onStart={isWaiting || isBlocked ? undefined : start}
    />
  )
}
