import { atom } from 'jotai'
import { useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import appLogo from '@/assets/image/app_logo.png'
import { REQUEST_REVIEW_AT } from '@/core/config/constants'
import { storeReview } from '@/core/device/storeReview'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { kvSetNumber } from '@/core/storage/store'
import { sendEvent, sendLog } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { DialogCard } from '@/ui/platform/DialogCard'
import { ModalWindow } from '@/ui/platform/ModalWindow'
import { Picture } from '@/ui/platform/Picture'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { FeedbackModal } from './FeedbackModal'
import { ReviewModal, type ReviewOptions } from './ReviewModal'
import type { ReviewTrigger } from './reviewTrigger'

const shown = atom<ReviewOptions | undefined>(undefined)

function show(options: ReviewOptions) {
  const { userId, pageName, triggerDate: trigger } = options
  sendLog('[MODAL] Review', { userId, pageName, trigger })
  kvSetNumber(REQUEST_REVIEW_AT, Math.round(Date.now() / 1000))
  void present(options)
}

/** Whoever likes the app is led to the store: without one there is nothing to ask. */
async function present(options: ReviewOptions) {
  const isAvailableReview = await storeReview.isAvailable().catch(() => false)
  if (isAvailableReview) cellStore.set(shown, options)
  else sendEvent('review_modal__no_rendering', { props: options, isAvailableReview })
}

function hide() {
  sendEvent('review_modal__close')
  cellStore.set(shown, undefined)
}

const about = ({ userId, userName, pageName, triggerDate }: ReviewOptions) => ({
  id: userId,
  name: userName,
  pageName,
  triggerDate,
})

function rate(options: ReviewOptions) {
  const details = about(options)
  sendEvent('review_modal__estimate_good', details)
  hide()
  storeReview.request().then(
    () => sendEvent('review_modal__in_app_review_open', details),
    error => sendEvent('review_modal__in_app_review_error', { ...details, error: String(error) }),
  )
}

/** The app's question for a rating. Everyone else calls `ReviewModal`. */
export function ZelReviewModal() {
  const { colors, typography } = useAppTheme()
  const options = useCell(shown)
  const feedback = useBottomSheetModal<ReviewTrigger>()

  useLayoutEffect(() => ReviewModal.setRef({ show, hide }), [])

  const criticize = (current: ReviewOptions) => {
    sendEvent('review_modal__estimate_bad', about(current))
    feedback.open(current.triggerDate)
    hide()
  }
  return (
    <>
      <ModalWindow
        content={options}
        label={getMessage('Alert.ZelReviewModal.review.title', { name: options?.userName ?? '' })}
        style={styles.window}
      >
        {current => (
          <DialogCard>
            <View style={styles.content}>
              <Picture source={appLogo} style={styles.logo} />
              <Text color="Gray02" style={styles.question}>
                {getMessage('Alert.ZelReviewModal.review.title', { name: current.userName })}
              </Text>
            </View>
            <View style={styles.answers}>
              <ZelButton
                type="fill"
                widthSize="full"
                text={getMessage('Alert.ZelReviewModal.review.cancel')}
                onPress={() => criticize(current)}
                containerStyle={styles.answer}
              />
              <ZelButton
                type="fill"
                widthSize="full"
                text={getMessage('Alert.ZelReviewModal.review.confirm')}
                onPress={() => rate(current)}
                textStyle={{ ...typography.bodyMedium1_Bold, color: colors.Primary_Shade }}
                containerStyle={[styles.answer, styles.second, { borderColor: colors.Gray07 }]}
              />
            </View>
          </DialogCard>
        )}
      </ModalWindow>
      <FeedbackModal sheet={feedback} />
    </>
  )
}

const styles = StyleSheet.create({
  window: { justifyContent: 'center', paddingHorizontal: spacing.spacing_30 },
  content: {
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingTop: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
  },
  logo: { width: 60, height: 60 },
  question: { textAlign: 'center' },
  answers: { flexDirection: 'row' },
  answer: { borderRadius: rounded.radius_none },
  second: { borderLeftWidth: 1, paddingLeft: spacing.spacing_10 - 1 },
})
