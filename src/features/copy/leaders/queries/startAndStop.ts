import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import { filledOnly, refusalOf, successOnly, tellOfFailure } from '@/core/http/results'
import { isNotEmptyObject } from '@/core/display/utilities'
import { patch } from '@/core/query/patch'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import {
  apiCreateLeader,
  apiStopLeader,
  type LeaderJoinRequest,
  type LeaderMe,
} from '../api/leader'
import { leadingOf } from './copyLeader'
import { keysToLeadOf } from './leading'

const holds = (leading: LeaderMe | undefined, leaderId: string) =>
  leading?.keys?.some(({ id }) => id === leaderId) ?? false

const expire = (...queries: { queryKey: readonly unknown[] }[]) => {
  for (const { queryKey } of queries) void queryClient.invalidateQueries({ queryKey })
}

const startOf = (leaderId: string) => `start leading ${leaderId}`
export const useIsStartUnderWay = (leaderId: string) => useIsUnderWay(startOf(leaderId))

/** Makes one of the user's keys a leader that others can copy. */
export const startLeading = (request: LeaderJoinRequest) =>
  sendOnce({
    what: startOf(request.id),
    call: () => filledOnly(apiCreateLeader(request)),
    look: async userId => holds(await askOnce(leadingOf(userId)), request.id),
    // A refusal without words would be an empty alert.
    tell: failure =>
      refusalOf(failure)?.error === '' ? apiErrorAlert({}) : tellOfFailure(failure),
    async apply(userId) {
      expire(keysToLeadOf(userId))
      // Where the user goes from here depends on whether they lead.
      await askOnce(leadingOf(userId)).catch(() => expire(leadingOf(userId)))
    },
  })

const stopOf = (leaderId: string) => `stop leading ${leaderId}`
export const useIsStopUnderWay = (leaderId: string) => useIsUnderWay(stopOf(leaderId))

/** Ends the leading of a key, and with it the positions of everybody who copies it. */
export const stopLeading = (leaderId: string) =>
  sendOnce({
    what: stopOf(leaderId),
    call: () => successOnly(apiStopLeader(leaderId)),
    async look(userId) {
      const leading = await askOnce(leadingOf(userId))
      // Who has led keeps a record without keys; an empty one tells nothing.
      return isNotEmptyObject(leading) && !holds(leading, leaderId)
    },
    apply(userId) {
      patch<LeaderMe>(
        leadingOf(userId).queryKey,
        leading =>
          leading && { ...leading, keys: leading.keys?.filter(({ id }) => id !== leaderId) },
      )
      expire(leadingOf(userId), keysToLeadOf(userId))
    },
  })
