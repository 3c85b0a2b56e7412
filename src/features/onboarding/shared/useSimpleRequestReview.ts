import { useEffect } from 'react'
import { storeReview } from '@/core/device/storeReview'
import { navigationRef } from '@/core/navigation/navigation'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { cellStore, isScreenCovered } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { isNoted, note } from '@/core/storage/notes'
import { sendAlertOpenLog, sendEvent } from '@/core/telemetry/events'
import type { ReviewTrigger } from '../rating/reviewTrigger'

/** Asks chosen users for a rating in the store, once for each occasion and phone. */
export function useSimpleRequestReview(triggerDate: ReviewTrigger) {
  const userId = useSignedInId()
  const isCovered = useCell(isScreenCovered)
  useEffect(() => {
    if (userId && !isCovered) void request(userId, triggerDate).catch(() => {})
  }, [userId, isCovered, triggerDate])
}

async function request(id: string, triggerDate: ReviewTrigger) {
  const key = `review_request_at_${triggerDate}`
  if (isNoted(key)) return
  // The list is long, and for nobody else.
  const { RequestReviewUser } = await import('../rating/RequestReviewUser')
  if (isNoted(key) || signedInId() !== id || !RequestReviewUser.has(id)) return
  // Meanwhile a tour may have begun: its end asks again.
  if (cellStore.get(isScreenCovered)) return
  // The store doesn't tell whether its question came: it isn't asked for again in any case.
  note(key)
  const about = { id, pageName: navigationRef.getCurrentRoute()?.name, triggerDate }
  const tell = (end: string, more?: object) =>
    sendEvent(`simple_review_request__${end}_open_modal`, { ...about, ...more })
  sendAlertOpenLog('simple_review_request__try_open_modal', about)
  await storeReview.request().then(
    () => tell('success'),
    error => tell('fail', { error: String(error) }),
  )
}
