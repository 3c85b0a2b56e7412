import { DAY, SECOND } from '@/core/config/time'

const LAST_DATE = 2 ** 31 * SECOND

/**
 * After a flight the engine would go on in the old time zone for days. It asks Android for the zone only about
 * dates far from those that it knows, so it gets two of any year, in case it knows one. Each thread has an
 * engine of its own.
 */
export function askForTimeZone() {
  'worklet'
  for (let asked = 0; asked < 2; asked += 1) {
    new Date(Math.random() * LAST_DATE).getTimezoneOffset()
  }
}

/** The zone in which times are written by now, told by what summer and winter are apart from UTC. */
export function timeZone() {
  askForTimeZone()
  return [0, DAY * 182].map(ago => new Date(Date.now() - ago).getTimezoneOffset()).join(' ')
}
