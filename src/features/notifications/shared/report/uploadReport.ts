import { Alert } from '@/core/feedback/Alert'
import { storePicture } from '@/core/images/upload'
import { getMessage } from '@/i18n/getMessage'
import { ScreenLeft } from './useReportPicture'

/**
 * Takes a report's picture and sends it to the storage, which gives it an address. Whatever fails is shown once,
 * and raised.
 */
export async function uploadReport(take: () => Promise<string>) {
  const file = await take().catch((failure: unknown) => {
    if (!(failure instanceof ScreenLeft))
      Alert.show({ pageName: 'share_error', message: getMessage('ShareModal.error.picture') })
    throw failure
  })
  return storePicture(file)
}
