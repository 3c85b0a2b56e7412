import { StyleSheet, View } from 'react-native'
import { uuid } from '@/core/device/randomId'
import { reasonOf } from '@/core/http/results'
import { sendEvent, sendEventError } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useTodaysReport } from '@/features/notifications/queries/dailyReport'
import { uploadReport } from '@/features/notifications/shared/report/uploadReport'
import { useReportPicture } from '@/features/notifications/shared/report/useReportPicture'
import { getMessage } from '@/i18n/getMessage'
import { tellOfLimit, type UploadingImage } from '@/ui/ImageUploader/ImageUploader'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Props = {
  isDisabledUploadImages: boolean
  handleUploadImageState: (image: UploadingImage) => void
  isSending: boolean
}

/** Adds today's report to the pictures of a post, for whoever has one. */
export function PostDailyReport({
  isDisabledUploadImages,
  handleUploadImageState,
  isSending,
}: Props) {
  const { report } = useTodaysReport()
  const { take, drawing } = useReportPicture(report)
  const { isRunning, run } = useOneAtATime()

  const attach = () =>
    run(async () => {
      sendEvent('post_editor__daily_report_share_pressed')
      // From the press on it is one of the pictures, which "Post" waits for.
      const image = { fileUri: `report ${uuid()}`, imageUri: '', uploadUri: '' }
      handleUploadImageState({ ...image, state: 'uploading' })
      try {
        const address = await uploadReport(take)
        handleUploadImageState({ ...image, imageUri: address, uploadUri: address, state: 'done' })
      } catch (failure) {
        handleUploadImageState({ ...image, state: 'error' })
        sendEventError('post_editor__daily_report_share_error', { error: reasonOf(failure) })
      }
    })

  const press = () => (isDisabledUploadImages ? tellOfLimit() : void attach())

  if (!report) return null
  return (
    <View style={styles.place}>
      <ZelButton
        type="border"
        text={getMessage('Timeline.PostEditor.add.report').trim()}
        isLoading={isRunning}
        disabled={isSending}
        onPress={isSending ? undefined : press}
      />
      {drawing}
    </View>
  )
}

const styles = StyleSheet.create({
  place: { ...phoneWide, paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_10 },
})
