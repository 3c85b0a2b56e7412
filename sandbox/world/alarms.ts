import { samplePersonOf } from './samplePeople'
import { daysAgo, entryOf, now, part, type World } from './world'

export type Alarm = {
  id: string
  exchange: string
  symbol: string
  action: string
  /** In US dollars. */
  price: number
  is_active: boolean
  triggered_at?: number
}

export type SampleAlarm = Omit<Alarm, 'id' | 'is_active' | 'triggered_at'> & {
  isOff?: boolean
  /** How many days ago it rang. */
  rang?: number
  /** What the service refuses. */
  refuses?: 'switching' | 'deleting'
}

const samplesOf = (world: World, userId: string): Alarm[] =>
  (samplePersonOf(userId)?.alarms ?? []).map(
    ({ isOff = false, rang, refuses = '', ...alarm }, place) => ({
      id: `${userId}-${place + 1}${refuses && `-${refuses}`}`,
      ...alarm,
      is_active: !isOff && rang === undefined,
      triggered_at: rang === undefined ? undefined : daysAgo(world, rang),
    }),
  )

const alarms = part('alarms', () => new Map<string, Alarm[]>())

/** The newest first. */
export const alarmsOf = (world: World, userId: string) =>
  entryOf(alarms(world), userId, () => samplesOf(world, userId))

/** Whether the service refuses to do this to the alarm. */
export const isRefused = ({ id }: Alarm, what: SampleAlarm['refuses']) => id.endsWith(`-${what}`)

/** Rings the alarms whose price has come; of some it may be unknown. */
export function ringAlarms(world: World, priceFor: (alarm: Alarm) => number | undefined) {
  for (const alarm of [...alarms(world).values()].flat()) {
    const price = alarm.is_active ? priceFor(alarm) : undefined
    if (price === undefined) continue
    if (alarm.action === 'above' ? price < alarm.price : price > alarm.price) continue
    Object.assign(alarm, { is_active: false, triggered_at: now() })
  }
}
