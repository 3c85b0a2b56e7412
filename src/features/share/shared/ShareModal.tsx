import { useEffect, useEffectEvent, useState, type RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import type { CaptureHandle } from '@/ui/platform/CaptureArea'
import { Pressable } from '@/ui/platform/Pressable'
import { breakTouches } from '@/ui/platform/TouchBreak'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useSharing, type Sharer, type Way } from './useSharing'

const ways: [Way, IconName, string][] = [
  ['timeline', 'chat-circle', '#0AAF82'],
  ['sns', 'share-network', '#3DA0F0'],
  ['saveImage', 'image', '#A973ED'],
]

type Props = {
  sheet: Sheet
  /** Who shares, for the events. */
  type: Sharer
  /** What is to be seen on the picture. */
  captureRef: RefObject<CaptureHandle | null>
  /** Runs before the user is led to the editor of posts. */
  setNavigateOtherPage?: () => void
  /** Closes the sheet from which this one was opened. */
  parentModalHandleClose?: () => void
  /** Whether the picture may still be needed: an action ends even when the sheet has been closed. */
  setIsBeingSharing?: (isBeingShared: boolean) => void
}

/** Sends a picture of a view into a post, to another app or to the gallery. */
export function ShareModal({
  sheet,
  type,
  captureRef,
  setNavigateOtherPage,
  parentModalHandleClose,
  setIsBeingSharing,
}: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const { running, share, noteOpening } = useSharing({
    sheet,
    type,
    captureRef,
    onPost() {
      setNavigateOtherPage?.()
      sheet.close()
      parentModalHandleClose?.()
    },
  })
  const isBeingShared = isOpen || running !== undefined
  const tellOwner = useEffectEvent((isShared: boolean) => setIsBeingSharing?.(isShared))
  useEffect(() => tellOwner(isBeingShared), [isBeingShared])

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
        noteOpening()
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
            aria-busy={running === way}
            onPress={() => void share(way)}
            style={styles.way}
          >
            <View style={[styles.circle, { backgroundColor: color }]}>
              {running === way ? (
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
