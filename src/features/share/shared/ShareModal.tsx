import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { MainTabs, SCREEN } from '@/app/routes'
import { share } from '@/core/device/share'
import { gallery } from '@/core/device/gallery'
import { Alert } from '@/core/feedback/Alert'
import { showToast } from '@/core/feedback/showToast'
import { storePicture } from '@/core/images/upload'
import { navigate } from '@/core/navigation/navigation'
import { checkWriteMediaPermission } from '@/core/push/permission'
import { rememberUser } from '@/core/session/currentUser'
import { sendEvent, sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import type { CaptureHandle } from '@/ui/platform/CaptureArea'
import { Pressable } from '@/ui/platform/Pressable'
import { breakTouches } from '@/ui/platform/TouchBreak'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Way = 'timeline' | 'sns' | 'saveImage'

const ways: [Way, IconName, string][] = [
  ['timeline', 'chat-circle', '#0AAF82'],
  ['sns', 'share-network', '#3DA0F0'],
  ['saveImage', 'image', '#A973ED'],
]

type Props = {
  sheet: Sheet
  /** Who shares, for the events. */
  type: 'Sharing Coin' | 'SNS Sharing' | 'Daily Report'
  /** What is to be seen on the picture. */
  captureRef: RefObject<CaptureHandle | null>
  /** Runs before the user is led to the editor of posts. */
  setNavigateOtherPage?: () => void
  /** Closes the sheet from which this one was opened. */
  parentModalHandleClose?: () => void
  /** Whether the picture may still be needed: an action ends even when the sheet has been closed. */
  setIsBeingSharing?: (isBeingShared: boolean) => void
}

const tell = (problem: MessageKeyIn<'ShareModal.error'>) =>
  Alert.show({ pageName: 'share_error', message: getMessage(`ShareModal.error.${problem}`) })

/** Sends a picture of a view into a post, to another app or to the gallery. */
export function ShareModal({
  sheet,
  type,
  captureRef,
  setNavigateOtherPage,
  parentModalHandleClose,
  setIsBeingSharing,
}: Props) {
  const { isRunning, run } = useOneAtATime()
  const [running, setRunning] = useState<Way>()
  const [isOpen, setIsOpen] = useState(false)
  const openings = useRef(0)
  const isBeingShared = isOpen || isRunning
  const tellOwner = useEffectEvent((isShared: boolean) => setIsBeingSharing?.(isShared))
  useEffect(() => tellOwner(isBeingShared), [isBeingShared])

  /** To be asked later, since whoever has closed the sheet may have opened it again for something else. */
  const rememberOpening = () => {
    const opening = openings.current
    return () => sheet.isOpen() && openings.current === opening
  }

  const capture = async () => {
    try {
      if (!captureRef.current) throw new Error('Nothing to capture')
      return await captureRef.current.capture()
    } catch (failure) {
      tell('picture')
      throw failure
    }
  }

  const post = async () => {
    const isSameUser = rememberUser()
    const isStillOpen = rememberOpening()
    const uri = await capture()
    sendEvent('share_modal__timeline_share_done', { type })
    if (!isSameUser()) return
    const image = await storePicture(uri)
    // Whoever has closed the sheet or gone elsewhere doesn't want to write any more.
    if (!isStillOpen() || !isSameUser()) return
    setNavigateOtherPage?.()
    sheet.close()
    parentModalHandleClose?.()
    navigate(MainTabs.Timeline, {
      screen: SCREEN.TimelinePostEditorContainer,
      initial: false,
      params: { images: [image] },
    })
  }
  const shareOut = async () => {
    const uri = await capture()
    try {
      await share.sharePicture(uri)
      sendEvent('share_modal__sns_share_done', { type })
    } catch (failure) {
      tell('share')
      throw failure
    }
  }
  const save = async () => {
    const isStillOpen = rememberOpening()
    // Android may have refused without a word.
    if (!(await checkWriteMediaPermission())) return tell('save')
    const uri = await capture()
    try {
      await gallery.save(uri)
    } catch (failure) {
      tell('save')
      throw failure
    }
    showToast({
      type: 'default',
      iconType: 'success',
      text: getMessage('ShareModal.save.Image.toast.text'),
    })
    sendEventProcess('share_modal__save_image_done', { type })
    if (isStillOpen()) sheet.close()
  }

  const actions: Record<Way, [pressed: string, failed: string, act: () => Promise<void>]> = {
    timeline: ['timeline_share_pressed', 'timeline_share_error', post],
    sns: ['sns_share_pressed', 'sns_share_error', shareOut],
    saveImage: ['save_image_pressed', 'save_image_fail', save],
  }
  const press = (way: Way) =>
    run(async () => {
      const [pressed, failed, act] = actions[way]
      setRunning(way)
      sendEvent(`share_modal__${pressed}`, { type })
      await act().catch(failure => {
        sendEventError(`share_modal__${failed}`, { error: String(failure), type })
      })
    })
  const cancel = () => {
    sendEvent('share_modal__cancel_button_pressed', { type })
    sheet.close()
  }

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name={`Share_${type}`}
      backdropOpacity={0.2}
      contentStyle={styles.content}
      onOpen={() => {
        openings.current += 1
        // The second tap of a slow finger would save a picture.
        breakTouches()
        setIsOpen(true)
      }}
      onDismiss={() => setIsOpen(false)}
    >
      <View style={styles.ways}>
        {ways.map(([way, icon, color]) => (
          <Pressable
            key={way}
            activeOpacity={0.6}
            aria-busy={isRunning && running === way}
            onPress={() => void press(way)}
            style={styles.way}
          >
            <View style={[styles.circle, { backgroundColor: color }]}>
              {isRunning && running === way ? (
                <Loading isLoading size={20} color="#FFFFFF" />
              ) : (
                <Icon name={icon} size={20} color="#FFFFFF" />
              )}
            </View>
            <Text font="bodySmall" style={styles.caption}>
              {getMessage(`ShareModal.${way}.text`)}
            </Text>
          </Pressable>
        ))}
      </View>
      <View>
        <ZelButton
          type="fill"
          text={getMessage('ShareModal.cancel.button.text')}
          onPress={cancel}
        />
      </View>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
  ways: { flexDirection: 'row' },
  way: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.spacing_07,
    paddingVertical: spacing.spacing_05,
  },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
  },
  caption: { textAlign: 'center' },
})
