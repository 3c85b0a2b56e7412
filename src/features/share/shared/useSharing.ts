import { useRef, useState, type RefObject } from 'react'
import { MainTabs, SCREEN } from '@/app/routes'
import { gallery } from '@/core/device/gallery'
import { share as device } from '@/core/device/share'
import { Alert } from '@/core/feedback/Alert'
import { showToast } from '@/core/feedback/showToast'
import { storePicture } from '@/core/images/upload'
import { navigate } from '@/core/navigation/navigation'
import { checkWriteMediaPermission } from '@/core/push/permission'
import { rememberUser } from '@/core/session/currentUser'
import { sendEvent, sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import type { CaptureHandle } from '@/ui/platform/CaptureArea'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'

export type Way = 'timeline' | 'sns' | 'saveImage'
/** Who shares, for the events. */
export type Sharer = 'Sharing Coin' | 'SNS Sharing' | 'Daily Report'

type Options = {
  sheet: Sheet
  type: Sharer
  /** What is to be seen on the picture. */
  captureRef: RefObject<CaptureHandle | null>
  /** Runs before the user is led to the editor of posts. */
  onPost: () => void
}

const tell = (problem: MessageKeyIn<'ShareModal.error'>) =>
  Alert.show({ pageName: 'share_error', message: getMessage(`ShareModal.error.${problem}`) })

/** The ways that a picture of a view can go, one at a time. */
export function useSharing({ sheet, type, captureRef, onPost }: Options) {
  const { isRunning, run } = useOneAtATime()
  const [way, setWay] = useState<Way>()
  const openings = useRef(0)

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
    onPost()
    navigate(MainTabs.Timeline, {
      screen: SCREEN.TimelinePostEditorContainer,
      initial: false,
      params: { images: [image] },
    })
  }
  const shareOut = async () => {
    const uri = await capture()
    try {
      await device.sharePicture(uri)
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
      // The buttons that opened the sheet stand at the bottom.
      position: 'top',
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
  const share = (way: Way) =>
    run(async () => {
      const [pressed, failed, act] = actions[way]
      setWay(way)
      sendEvent(`share_modal__${pressed}`, { type })
      await act().catch(failure => {
        sendEventError(`share_modal__${failed}`, { error: String(failure), type })
      })
    })

  return {
    running: isRunning ? way : undefined,
    share,
    noteOpening() {
      openings.current += 1
    },
  }
}
