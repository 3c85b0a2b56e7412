import { atom } from 'jotai'
import { useEffect, useId, useRef, type ComponentType, type PropsWithChildren } from 'react'
import { StyleSheet, TextInput, View, type HostInstance } from 'react-native'
import { currentRouteKey } from '@/core/navigation/navigation'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { getMessage } from '@/i18n/getMessage'
import { SheetHeading } from '../platform/SheetHeading'
import { lastPressed, moveSpokenFocus } from '../platform/spokenFocus'
import { createWaysBack } from './waysBack'

/** Until what lies behind the sheet is hidden from the screen reader, or to be heard again. */
const PAUSE = 300

/** The frames on display, the upper ones last. */
const frames = atom<string[]>([])
const waysBack = createWaysBack<HostInstance>()

type Props = PropsWithChildren<{
  /** What the screen reader calls the sheet; by its first heading unless given. */
  title?: string
}>

/**
 * An open sheet takes the screen reader, and gives it back at its end. The app's frame keeps it to the sheets,
 * and each sheet hides those below it.
 */
export const SheetFrame: ComponentType<Props> = ({ title, children }) => {
  const id = useId()
  const frame = useRef<View>(null)
  const heading = useRef<HostInstance>(null)
  const isUnderSheet = useCell(frames, all => all.includes(id) && all.at(-1) !== id)

  useEffect(() => {
    cellStore.set(frames, all => [...all, id])
    return () => cellStore.set(frames, all => all.filter(other => other !== id))
  }, [id])

  useEffect(() => {
    const view = frame.current!
    const screen = currentRouteKey()
    waysBack.note(view, lastPressed())
    const timer = setTimeout(() => {
      const field = TextInput.State.currentlyFocusedInput()
      // A field that is ready to be filled in has it already. Android goes on naming one that has gone.
      if (field && view.contains(field)) return
      moveSpokenFocus(title ? view : (heading.current ?? view))
    }, PAUSE)
    return () => {
      clearTimeout(timer)
      setTimeout(() => {
        const back = waysBack.from(view)
        if (currentRouteKey() === screen) moveSpokenFocus(back)
      }, PAUSE)
    }
  }, [title])

  return (
    <View
      ref={frame}
      // Android leaves out a view that only holds others, and its name with it.
      collapsable={false}
      aria-label={title ?? getMessage('Spoken.sheet')}
      aria-hidden={isUnderSheet || undefined}
      style={styles.frame}
    >
      <SheetHeading value={first => void (heading.current ??= first)}>{children}</SheetHeading>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
})
