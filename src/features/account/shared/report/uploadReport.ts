import { tellOfFailure } from '@/core/http/results'
import { getUploadUrlForImage, uploadImage } from '@/core/images/upload'
import { ScreenLeft } from './useReportPicture'

/**
 * Takes a report's picture and sends it to the storage, which gives it an address. Whatever fails is shown once,
 * and raised.
 */
export async function uploadReport(take: () => Promise<string>) {
  const [file, slot] = await Promise.all([take(), getUploadUrlForImage()]).catch(
    (failure: unknown) => {
      if (!(failure instanceof ScreenLeft)) tellOfFailure(failure)
      throw failure
    },
  )
  // These two tell of what else may fail.
  if (!slot) throw new Error('no uploader')
  await uploadImage(slot.upload_url, file)
  return slot.image_url
}
