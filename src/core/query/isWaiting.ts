import { NoAnswerError } from '@/core/http/client'

/** Whether a query has yet to get its first answer. Silence is none: it is asked again once there is a connection. */
export const isWaiting = ({ data, error }: { data: unknown; error: unknown }) =>
  data === undefined && (!error || error instanceof NoAnswerError)
