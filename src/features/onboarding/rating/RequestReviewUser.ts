import ids from './requestReviewUser.json'

/** Whom this build asks for a rating in the store. */
export const RequestReviewUser: ReadonlySet<string> = new Set(ids)
