import type { inTurn } from './inTurn'
import { trace } from './trace'

type Calls = Record<string, (...values: never[]) => unknown>

/** A service outside that takes what it is told, and when. */
type Told<Service> = ReturnType<typeof inTurn<(time: number) => Service>>

/**
 * Makes the calls by which a service outside is told something. They come back at once and never raise. When
 * no account with such a service belongs to the build, what would be sent can be read in the trace.
 */
export const reporter =
  <Service extends Calls>(name: string, outside?: Told<Service>) =>
  <Call extends keyof Service & string>(call: Call) =>
  (...values: Parameters<Service[Call]>): void => {
    const time = Date.now()
    if (outside) void outside(at => at(time)[call]!(...values))
    else trace.add(name, call, ...values)
  }
