import { runInThisContext } from 'node:vm'

const realProcess: NodeJS.Process = runInThisContext('process')

/** Puts the device into a time zone. Jest gives tests a copy of the environment, which no clock reads. */
export function setTimeZone(name: string) {
  realProcess.env.TZ = name
}
