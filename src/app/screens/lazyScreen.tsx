import { lazy, Suspense, useState, type ComponentType } from 'react'
import { FaultGuard } from '@/ui/shared/FaultGuard'
import { ScreenFailed } from './ScreenFailed'
import { ScreenLoading } from './ScreenLoading'

// Each route types its own screen; the registry holds them side by side.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type ScreenComponent = ComponentType<any>
export type LoadScreen = () => Promise<ScreenComponent>

/** A screen that can be tried again when it couldn't be loaded or drawn. */
function guarded(make: () => ScreenComponent): ScreenComponent {
  return function GuardedScreen(props) {
    const [Screen, setScreen] = useState(make)
    return (
      <FaultGuard
        name="screen"
        instead={(error, tryAgain) => (
          <ScreenFailed
            error={error}
            onTryAgain={() => {
              // What failed to load stays failed inside React, so another try takes a new component.
              setScreen(make)
              tryAgain()
            }}
          />
        )}
      >
        <Screen {...props} />
      </FaultGuard>
    )
  }
}

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = (load: LoadScreen) =>
  guarded(() => {
    const Screen = lazy(async () => ({ default: await load() }))
    return function LazyScreen(props) {
      return (
        <Suspense fallback={<ScreenLoading />}>
          <Screen {...props} />
        </Suspense>
      )
    }
  })

/** A screen that the start always needs, so its code comes with the app's own. */
export const readyScreen = (ready: ScreenComponent) => guarded(() => ready)
