/*
 * Sends a report on a post or a comment and sorts the answer into taken or failed, with a message
 * of its own for content that is gone.
 */
import { infoAlert } from '@/core/feedback/infoAlert'
import { tellOfFailure } from '@/core/http/results'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { getMessage } from '@/i18n/getMessage'
import { apiReportContent } from '../api/posts'
import { isRefusedAsGone } from './gone'

const reportOf = (id: string) => `report ${id}`
export const useIsReportUnderWay = (id: string) => useIsUnderWay(reportOf(id))

/** Reports a post or a comment. Whatever the service answers says that it was taken; nothing doesn't. */
export const mutateReportContent = (id: string, reason: string) =>
  sendOnce({
    what: reportOf(id),
    about: { name: getMessage('Report.ReportModal.title') },
    async call() {
      // An error or a status is passed on as it came. Without either, `undefined` as data becomes
      // an empty error, while any other data, even `null`, counts as taken.
      const [data, error, httpStatus] = await apiReportContent(id, reason)
      if (error || httpStatus) return [undefined, error, httpStatus]
      return data === undefined ? [undefined, {}] : [{}, undefined]
    },
    tell(failure, about) {
      if (isRefusedAsGone(failure)) infoAlert('report_gone', getMessage('Report.ReportModal.gone'))
      else tellOfFailure(failure, about)
    },
  })
