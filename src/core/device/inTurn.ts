import { SECOND } from '@/core/config/time'
import { appState } from './appState'
import { maskSecrets } from './maskSecrets'

/** What is in view comes first. In the background nothing is drawn, and the app may end soon. */
const drawn = () =>
  new Promise<void>(resolve => {
    if (appState.current() === 'active')
      requestIdleCallback(() => resolve(), { timeout: 3 * SECOND })
    else resolve()
  })

const LONGEST_WAIT = 10 * SECOND

/** Takes silence for a failure. */
export const inTime = <T>(answer: T | Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const giveUp = () => reject(new Error(`No answer within ${LONGEST_WAIT} ms`))
    const timer = setTimeout(giveUp, LONGEST_WAIT)
    void Promise.resolve(answer)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer))
  })

/**
 * Runs the calls of a package one after the other, in the order in which they were asked for. The package is
 * loaded at the first of them. A call that gets no answer holds up the others for a while only. Who doesn't wait
 * for a call needn't know that it failed.
 */
export function inTurn<Service>(load: () => Promise<Service>) {
  let last: Promise<void> | undefined
  return <T>(call: (service: Service) => T | Promise<T>): Promise<T> => {
    const result = (last ?? drawn()).then(load).then(service => inTime(call(service)))
    last = result.then(
      () => {},
      error => console.warn('A service outside failed:', maskSecrets(error)),
    )
    return result
  }
}
