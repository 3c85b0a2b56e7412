import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SECOND } from '@/core/config/time'
import type { GuideKey } from '@/core/state/appTour'
import {
  cellStore,
  currentGuideKey,
  currentGuideState,
  guideActions,
  guideNodes,
  isTourInFront,
  isVisibleGuide,
} from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTour } from '@/ui/AppTourWrapper/useAppTour'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { useBackButton } from '@/ui/platform/useBackButton'
import type { Layout } from '@/ui/shared/geometry'
import { AppTourBackdrop } from './AppTourBackdrop'
import { AppTourToolTip } from './AppTourToolTip'
import { scenesOf } from './scenes'

/** Plays the tours. Everyone else calls `startTour`. */
export function AppTourContainer() {
  const isVisible = useCell(isVisibleGuide)
  const key = useCell(currentGuideKey)
  useEffect(() => {
    // A tour may have begun since this was drawn.
    if (cellStore.get(isVisibleGuide)) return
    cellStore.set(currentGuideKey, undefined)
    cellStore.set(currentGuideState, undefined)
  }, [isVisible])
  // Android may draw the app anew, which begins at its first screen.
  useEffect(() => () => cellStore.set(isVisibleGuide, false), [])
  return isVisible && key && <AppTour key={key} guideKey={key} />
}

type Move = 'onPrevious' | 'onNext'

/** Presses are left out for so long: the second of two would skip a scene. */
const LEAST_PAUSE = SECOND

function AppTour({ guideKey }: { guideKey: GuideKey }) {
  const { showAlert } = useAppTour()
  const nodes = useCell(guideNodes)
  const insets = useSafeAreaInsets()
  const [size, setSize] = useState<Layout>()
  const [scenes] = useState(() => scenesOf(guideKey))
  const [step, setStep] = useState(0)
  const [isLeaving, setIsLeaving] = useState(false)
  const isLocked = useRef(false)
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])
  const scene = scenes[step]!

  const tell = (event: string) =>
    sendEvent(`app_tour__${event}`, {
      scene: scene.id,
      title: scene.title,
      describe: scene.describe,
    })

  const begin = useEffectEvent(() => tell('onStart'))
  useEffect(() => {
    const pending = timers.current
    Keyboard.dismiss()
    begin()
    cellStore.set(isTourInFront, true)
    return () => {
      pending.forEach(clearTimeout)
      cellStore.set(isTourInFront, false)
      breakTouches()
    }
  }, [])
  useBackButton(true, () => {})

  const later = (delay: number, act: () => void) => void timers.current.push(setTimeout(act, delay))

  const move = (state: Move) => {
    const place = state === 'onNext' ? step + 1 : step - 1
    const next = scenes[place]
    if (isLocked.current || !next) return
    isLocked.current = true
    setIsLeaving(true)
    // Opens the screen of the next scene.
    cellStore
      .get(guideActions)
      .find(({ id }) => id === scene.id)
      ?.[`${state}Press`]?.()
    tell(state)
    cellStore.set(currentGuideState, { state, scene: next })

    const delay = (state === 'onNext' ? scene.nextDelay : scene.prevDelay) ?? 0
    later(delay, () => {
      setStep(place)
      setIsLeaving(false)
    })
    later(Math.max(delay, LEAST_PAUSE), () => {
      isLocked.current = false
    })
  }
  const finish = () => {
    if (isLocked.current) return
    tell('onFinish')
    cellStore.set(currentGuideState, { state: 'onFinish', scene })
    cellStore.set(isVisibleGuide, false)
  }
  const close = () => {
    showAlert()
    tell('click_close_button')
  }

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
      style={styles.layer}
    >
      {size && (
        <>
          <AppTourBackdrop nodes={nodes} id={scene.id} size={size} />
          <AppTourToolTip
            // Each scene has one of its own, which knows nothing of the last one's place.
            key={scene.id}
            nodes={nodes}
            scenes={scenes}
            step={step}
            room={{ ...size, top: insets.top, bottom: insets.bottom }}
            isLeaving={isLeaving}
            onPrevious={() => move('onPrevious')}
            onNext={() => move('onNext')}
            onFinish={finish}
            onClose={close}
          />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ layer: StyleSheet.absoluteFill })
