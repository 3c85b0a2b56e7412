import { environment } from '@/core/config/environment'
import { useMe } from '@/core/session/useMe'
import { useIsNoted } from '@/core/storage/notes'
import { sendEventProcess } from '@/core/telemetry/events'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { EventSTEP } from './leaderboardEvents'
import { useEventStep, type LeaderboardEvents } from './useLeaderboardEvents'

export const KEY_API_REGISTER_MODAL_NEVER_AGAIN = 'ApiRegister'

/** Invites whoever has no exchange here yet to register one. */
export function useApiRegisterModal(events: LeaderboardEvents, sheet: Sheet) {
  const { me, isLogin } = useMe()
  const isPutAway = useIsNoted(KEY_API_REGISTER_MODAL_NEVER_AGAIN)
  const keyCount = me?.keys?.length ?? 0
  const activeKeyCount = me?.active_exchanges?.length ?? 0

  const prompt = () => {
    if (!isLogin || !me) return null
    if (!me.id || environment.uninvitedUserIds.includes(me.id)) return undefined
    if (keyCount > 0 || activeKeyCount > 0 || isPutAway) return null
    return () => {
      sendEventProcess('leaderboard_event__show_api_app_tour_modal', { keyCount, activeKeyCount })
      sheet.open()
    }
  }
  return useEventStep(events, EventSTEP.STEP_5, prompt())
}
