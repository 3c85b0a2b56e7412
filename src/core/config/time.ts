/** In milliseconds, as timers, the clock and the queries count. */
export const SECOND = 1000
export const MINUTE = 60 * SECOND
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

/** Longer than two taps of one finger lie apart, also those of a slow one. */
export const TWO_TAPS = 550

export const wait = (milliseconds: number) =>
  new Promise<void>(resolve => setTimeout(resolve, milliseconds))

/**
 * Starts now, and tells how many milliseconds have passed. The clock alone doesn't know: it may be put back
 * meanwhile. What counts on without it stands still while the phone sleeps.
 */
export function startWatch() {
  const [time, awake] = [Date.now(), performance.now()]
  return () => Math.max(Date.now() - time, performance.now() - awake)
}
