/*
 * Gives the toast in the shared currentToast cell its place on the screen. A mounted copy
 * registers itself as a host and draws the toast only if the toast carries that host, so two
 * copies don't show it twice. The place follows from the safe area, the lower bar's height, the
 * keyboard and the toast's own offsets.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  currentToast,
  hideToast,
  lowerBarHeight,
  registerToastHost,
} from '@/core/feedback/showToast'
import { useCell } from '@/core/state/useCell'
import { LiveArea } from '../platform/LiveArea'
import { useKeyboardHeight } from '../platform/useKeyboardHeight'
import { DefaultToast } from './DefaultToast'

const OFFSET = 80
const ABOVE_KEYBOARD = 20

/** Where toasts appear: one place above all screens, and one in each window that opens over them. */
export function ZelToast() {
  // Kept in state so that the identity stays the same through all renders; two symbols differ even
  // with the same description.
  const [host] = useState(() => Symbol('toasts'))
  useEffect(() => registerToastHost(host), [host])

  const insets = useSafeAreaInsets()
  const keyboard = useKeyboardHeight()
  const lowerBar = useCell(lowerBarHeight)
  const toast = useCell(currentToast)
  const own = toast?.host === host ? toast : undefined

  const { position = 'bottom', topOffset = OFFSET, bottomOffset = OFFSET } = own?.options ?? {}
  // Stays 0 while the keyboard is closed, so bottomOffset decides. A keyboard of 300 gives 320,
  // which wins over the default of 80.
  const aboveKeyboard = keyboard && keyboard + ABOVE_KEYBOARD
  const place =
    position === 'top'
      ? { top: insets.top + topOffset }
      : { bottom: insets.bottom + lowerBar + Math.max(bottomOffset, aboveKeyboard) }
  return (
    <LiveArea style={[styles.place, place]} pointerEvents="box-none">
      {own && (
        <DefaultToast
          key={own.key}
          {...own.options}
          position={position}
          isVisible={own.isVisible}
          hide={() => hideToast(own.key)}
        />
      )}
    </LiveArea>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
})
