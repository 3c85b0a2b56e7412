import { appState } from './appState'

/** Settles when the app comes to the front the next time. */
export const nextInFront = () =>
  new Promise<void>(resolve => {
    const stop = appState.listen(state => {
      if (state !== 'active') return
      stop()
      resolve()
    })
  })
