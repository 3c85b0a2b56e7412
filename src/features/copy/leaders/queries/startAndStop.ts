import { isNotEmptyObject } from '@/core/display/utilities'
import { startLeadingWith } from '@/core/exchanges/copyStart'
import { infoAlert } from '@/core/feedback/infoAlert'
import { textAbout } from '@/core/feedback/tellOfSuccess'
import { ApiFailure, filledOnly, successOnly, tellOfFailure } from '@/core/http/results'
import { queryClient } from '@/core/query/queryClient'
import { askOnce, reload } from '@/core/query/reload'
import { signedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { aboutCopy } from '@/features/copy/shared/aboutCopy'
import { forgetLateRow } from '@/features/copy/shared/queries/lateRows'
import { getMessage } from '@/i18n/getMessage'
import {
  apiCreateLeader,
  apiStopLeader,
  LEADER_IS_GONE,
  type LeaderJoinRequest,
} from '../api/leader'
import { holds, leadingOf, noteLeading } from './copyLeader'
import { leaderPortfolioOf, showsChange } from './leaderPortfolio'
import { keysToLeadOf } from './leading'

const expire = (...queries: { queryKey: readonly unknown[] }[]) => {
  for (const { queryKey } of queries) void queryClient.invalidateQueries({ queryKey })
}

/** Makes one of the user's keys a leader that others can copy. */
export function startLeading(request: LeaderJoinRequest) {
  let leadsOtherwise = false
  return sendOnce({
    what: startLeadingWith(request.id),
    about: aboutCopy(request.copy_lead_name),
    call() {
      // The list would go on hiding a key that has just ended its leading.
      forgetLateRow(leadingOf(signedInId()).queryKey, request.id)
      return filledOnly(apiCreateLeader(request))
    },
    mayBeLate: true,
    async look(userId) {
      if (!holds(await askOnce(leadingOf(userId)), request.id)) return false
      // An earlier press may have made it a leader, with another minimum.
      const isAsAsked = await showsChange(request)
      leadsOtherwise = !isAsAsked
      return isAsAsked
    },
    tell(failure, about) {
      if (!leadsOtherwise) return tellOfFailure(failure, about)
      const text = getMessage('LeaderCreate.CopyLeaderReview.leads.already')
      infoAlert('copy_leader_leads_already', textAbout(text, about?.name))
    },
    async apply(userId) {
      noteLeading(userId, request.id, true)
      expire(keysToLeadOf(userId))
      // Where the user goes from here depends on whether they lead.
      await reload(leadingOf(userId))
    },
  })
}

const stopOf = (leaderId: string) => `stop leading ${leaderId}`
export const useIsLeadingEnding = (leaderId: string) => useIsUnderWay(stopOf(leaderId))

/** Ends the leading of a key, and with it the positions of everybody who copies it. */
export const stopLeading = (leaderId: string, name?: string) =>
  sendOnce({
    what: stopOf(leaderId),
    about: aboutCopy(name),
    async call(): ReturnType<typeof apiStopLeader> {
      const result = await successOnly(apiStopLeader(leaderId))
      // Who has stopped already has what this asks for.
      return result[1]?.status === LEADER_IS_GONE ? [{ success: true }, undefined] : result
    },
    async look(userId) {
      const leading = await askOnce(leadingOf(userId))
      // Who has led keeps a record without keys; an empty one tells nothing.
      if (!isNotEmptyObject(leading)) throw new ApiFailure()
      return !holds(leading, leaderId)
    },
    apply(userId) {
      noteLeading(userId, leaderId, false)
      // Others see that the leader has stopped, and so does the leader.
      expire(leadingOf(userId), keysToLeadOf(userId), leaderPortfolioOf(leaderId))
    },
  })
