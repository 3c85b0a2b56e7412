import { Component, lazy, Suspense, type ComponentType, type ReactNode } from 'react'
import { sendEventError } from '@/core/telemetry/events'
import { ScreenFailed } from './ScreenFailed'
import { ScreenLoading } from './ScreenLoading'

// Each route types its own screen; the registry holds them side by side.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type ScreenComponent = ComponentType<any>
export type LoadScreen = () => Promise<ScreenComponent>

type State = { error?: Error; Screen: ScreenComponent }
type BoundaryProps = { make: () => ScreenComponent; children(Screen: ScreenComponent): ReactNode }

/** A failure while loading or drawing a screen stays inside that screen, and can be tried again. */
class ScreenBoundary extends Component<BoundaryProps, State> {
  override state: State = { Screen: this.props.make() }

  static getDerivedStateFromError = (error: Error) => ({ error })

  override componentDidCatch(error: Error) {
    sendEventError('screen', { error: error.message })
  }

  // What failed to load stays failed inside React, so another try takes a new component.
  tryAgain = () => this.setState({ error: undefined, Screen: this.props.make() })

  override render() {
    const { error, Screen } = this.state
    return error ? (
      <ScreenFailed error={error} onTryAgain={this.tryAgain} />
    ) : (
      this.props.children(Screen)
    )
  }
}

/** A screen whose code is loaded when it is first opened. */
export function lazyScreen(load: LoadScreen): ScreenComponent {
  const make = () => lazy(async () => ({ default: await load() }))
  return function LazyScreen(props) {
    return (
      <ScreenBoundary make={make}>
        {Screen => (
          <Suspense fallback={<ScreenLoading />}>
            <Screen {...props} />
          </Suspense>
        )}
      </ScreenBoundary>
    )
  }
}

/** A screen that the start always needs, so its code comes with the app's own. */
export function readyScreen(ready: ScreenComponent): ScreenComponent {
  const make = () => ready
  return function ReadyScreen(props) {
    return <ScreenBoundary make={make}>{Screen => <Screen {...props} />}</ScreenBoundary>
  }
}
