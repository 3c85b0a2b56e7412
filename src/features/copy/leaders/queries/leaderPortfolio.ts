import { queryOptions, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { SECOND } from '@/core/config/time'
import { numberOf } from '@/core/display/decimals'
import type { ApiResult } from '@/core/http/api'
import {
  ApiFailure,
  dataOr,
  recordOrThrow,
  refusalOf,
  successOnly,
  tellOfFailure,
  type About,
} from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { useLoadOf } from '@/core/query/useLoad'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { sendEvent } from '@/core/telemetry/events'
import { aboutCopy } from '@/features/copy/shared/aboutCopy'
import {
  apiEditLeader,
  apiFetchLeaderPortfolio,
  LEADER_IS_GONE,
  type LeaderEditRequest,
  type LeaderPortfolio,
} from '../api/leader'
import { leadingOf } from './copyLeader'

export const isLeaderGone = (failure: unknown) => refusalOf(failure)?.status === LEADER_IS_GONE

async function loadPortfolio(leaderId: string) {
  try {
    const leader = await recordOrThrow(apiFetchLeaderPortfolio(leaderId))
    // The form for it, and whoever looks whether it was saved, compare numbers.
    if (leader.min_balance !== undefined) leader.min_balance = numberOf(leader.min_balance)
    return leader
  } catch (failure) {
    // That a leader has stopped is for their page to say.
    if (failure instanceof ApiFailure && isLeaderGone(failure)) failure.isForUser = false
    throw failure
  }
}

export const leaderPortfolioOf = (leaderId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.leader.getLeaderPortfolio(leaderId),
    queryFn: () => loadPortfolio(leaderId),
    staleTime: 5 * SECOND,
    gcTime: Infinity,
  })

/** A list of a leader's. That they have stopped is for the pages to say, which learn it from the leader's record. */
export async function rowsOfLeader<Row>(leaderId: string, call: Promise<ApiResult<Row[]>>) {
  try {
    return await dataOr(call, [])
  } catch (failure) {
    if (failure instanceof ApiFailure && isLeaderGone(failure)) {
      failure.isForUser = false
      void queryClient.invalidateQueries({ queryKey: leaderPortfolioOf(leaderId).queryKey })
    }
    throw failure
  }
}

/**
 * A leader as everybody sees them. The screen of a leader passes `enabled` and so keeps the record loaded;
 * its sections only read it. A load ends in one of three ways: with the record, with `isDeletedLeader` for
 * one who has stopped, or with a `failure`.
 */
export function useCacheGetLeaderPortfolio(leaderId = '', enabled = false) {
  const options = { ...leaderPortfolioOf(leaderId), enabled: enabled && leaderId !== '' }
  const query = useQuery(options)
  const { error, isFetching } = query
  const load = useLoadOf(options, query)
  // Whoever has stopped stays so for a screen that has said it.
  const [deletedId, setDeletedId] = useState<string>()
  const isSaidGone = isLeaderGone(error)
  // An answer from before may be out of date: the key may lead again.
  if (isSaidGone && !isFetching && deletedId !== leaderId) setDeletedId(leaderId)
  const isDeletedLeader = isSaidGone || deletedId === leaderId
  const failure = isDeletedLeader ? undefined : load.failure
  return {
    ...load,
    failure,
    leader: load.data,
    refetchPortfolio: load.refetch,
    isLoadingPortfolio: options.enabled && !load.data && !failure && !isDeletedLeader,
    isDeletedLeader,
  }
}

/** What a request changes, by the names under which it is read. */
const changesOf = ({ id: _, ...sent }: LeaderEditRequest) => {
  const changes: Partial<LeaderPortfolio> = {
    name: sent.copy_lead_name,
    status: sent.leader_status,
    min_balance: sent.min_copy_balance,
    max_copiers: sent.max_copier,
    thumbnail: sent.thumbnail,
  }
  return Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined))
}

/** Whether others see the leader as a request has asked for. */
export async function showsChange(request: LeaderEditRequest) {
  const leader: Record<string, unknown> = { ...(await askOnce(leaderPortfolioOf(request.id))) }
  // A memo that was cleared may be left out.
  return Object.entries(changesOf(request)).every(
    ([field, value]) => (leader[field] ?? '') === value,
  )
}

const editOf = (leaderId: string) => `edit leader ${leaderId}`
export const useIsLeaderEditUnderWay = (leaderId: string) => useIsUnderWay(editOf(leaderId))

/** Says why a leader couldn't be changed. That they have stopped is for the page to say. */
export const tellOfLeader = (id: string) => (failure: unknown, about?: About) => {
  if (!isLeaderGone(failure)) return tellOfFailure(failure, about)
  void queryClient.invalidateQueries({ queryKey: leaderPortfolioOf(id).queryKey })
}

/** Changes what others see of one of the user's leaders. */
export const editLeader = (request: LeaderEditRequest) =>
  sendOnce({
    what: editOf(request.id),
    about: aboutCopy(request.copy_lead_name),
    async call() {
      const result = await successOnly(apiEditLeader(request))
      const { max_copier, min_copy_balance } = request
      if (max_copier !== undefined) sendEvent('change_max_copier__confirm', { max_copier })
      else sendEvent('change_min_balance__confirm', { min_copy_balance })
      return result
    },
    look: () => showsChange(request),
    tell: tellOfLeader(request.id),
    apply(userId) {
      patch<LeaderPortfolio>(
        leaderPortfolioOf(request.id).queryKey,
        leader => leader && { ...leader, ...changesOf(request) },
      )
      void queryClient.invalidateQueries({ queryKey: leadingOf(userId).queryKey })
    },
  })
