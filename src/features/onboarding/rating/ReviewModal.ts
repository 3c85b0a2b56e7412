import { createDialogHandle } from '@/core/feedback/dialogHandle'
import type { ReviewTrigger } from './reviewTrigger'

export type ReviewOptions = {
  userId: string
  userName: string
  pageName: string
  triggerDate: ReviewTrigger
}

/** Asks how somebody likes the app. */
export const ReviewModal = createDialogHandle<ReviewOptions>()
