import { Component, lazy, Suspense, type ComponentType, type ReactNode } from 'react'
import { sendEventError } from '@/core/telemetry/events'
import { ScreenFailed } from './ScreenFailed'
import { ScreenLoading } from './ScreenLoading'

// Each route types its own screen; the registry holds them side by side.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type ScreenComponent = ComponentType<any>
export type LoadScreen = () => Promise<ScreenComponent>

type State = { error?: Error; Screen: ScreenComponent }

/** A failure while loading or drawing a screen stays inside that screen, and can be tried again. */
class ScreenBoundary extends Component<
  { load: LoadScreen; children(Screen: ScreenComponent): ReactNode },
  State
> {
  override state: State = { Screen: loaded(this.props.load) }

  static getDerivedStateFromError = (error: Error) => ({ error })

  override componentDidCatch(error: Error) {
    sendEventError('screen', { error: error.message })
  }

  // What failed to load stays failed inside React, so another try takes a new component.
  tryAgain = () => this.setState({ error: undefined, Screen: loaded(this.props.load) })

  override render() {
    return this.state.error ? (
      <ScreenFailed onTryAgain={this.tryAgain} />
    ) : (
      this.props.children(this.state.Screen)
    )
  }
}

const loaded = (load: LoadScreen) => lazy(async () => ({ default: await load() }))

/** A screen whose code is loaded when it is first opened. */
export function lazyScreen(load: LoadScreen): ScreenComponent {
  return function LazyScreen(props) {
    return (
      <ScreenBoundary load={load}>
        {Screen => (
          <Suspense fallback={<ScreenLoading />}>
            <Screen {...props} />
          </Suspense>
        )}
      </ScreenBoundary>
    )
  }
}
