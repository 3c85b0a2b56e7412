import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { apiReportContent } from '../api/posts'

const reportOf = (id: string) => `report ${id}`
export const useIsReportUnderWay = (id: string) => useIsUnderWay(reportOf(id))

/** Reports a post or a comment. Whatever the service answers says that it was taken; nothing doesn't. */
export const mutateReportContent = (id: string, reason: string) =>
  sendOnce({
    what: reportOf(id),
    async call() {
      const [data, error, httpStatus] = await apiReportContent(id, reason)
      if (error || httpStatus) return [undefined, error, httpStatus]
      return data === undefined ? [undefined, {}] : [{}, undefined]
    },
  })
