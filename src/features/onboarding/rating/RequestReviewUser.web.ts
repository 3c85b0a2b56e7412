import type { RequestReviewUser as native } from './RequestReviewUser'

export const RequestReviewUser: typeof native = new Set(['3603', '3604'])
