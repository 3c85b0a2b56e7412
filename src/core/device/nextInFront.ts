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

/** Settles while the app is in front: at once, or when it comes there. */
export const inFront = async () => {
  if (appState.current() !== 'active') await nextInFront()
}
