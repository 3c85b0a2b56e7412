import { tellOfFailure } from '@/core/http/results'
import { storePicture } from '@/core/images/upload'
import { ScreenLeft } from './useReportPicture'

/**
 * Takes a report's picture and sends it to the storage, which gives it an address. Whatever fails is shown once,
 * and raised.
 */
export async function uploadReport(take: () => Promise<string>) {
  const file = await take().catch((failure: unknown) => {
    if (!(failure instanceof ScreenLeft)) tellOfFailure(failure)
    throw failure
  })
  return storePicture(file)
}
