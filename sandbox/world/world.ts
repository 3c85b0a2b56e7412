/** What the service knows. A reset replaces it whole; its parts are made when they are first asked for. */
export type World = {
  /** Where the stand-in answers: pictures are named by their full address. */
  readonly origin: string
  /** When this world began, in milliseconds; its sample data is dated from here. */
  readonly startedAt: number
  /** Grows with every call that may have changed something. */
  changes: number
  /** For how long prices have moved; left out where they stand still. */
  marketSeconds?: number
}

export const newWorld = (origin: string, marketMoves: boolean): World => ({
  origin,
  startedAt: Date.now(),
  changes: 0,
  marketSeconds: marketMoves ? 0 : undefined,
})

// A name of its own: a test runner looks up every global slowly.
const { imul } = Math

export type Random = {
  /** From 0 up to, not including, 1. */
  next: () => number
  /** A whole number, both ends included. */
  whole: (from: number, to: number) => number
  between: (from: number, to: number) => number
  /** Around 0, mostly within -1 and 1, now and then far outside. */
  normal: () => number
  chance: (share: number) => boolean
  pick: <T>(list: readonly T[]) => T
}

/** The same numbers for the same seed, so that the world is alike at every start. */
export function randomFrom(seed: string): Random {
  let state = 2166136261
  for (const character of seed) state = imul(state ^ character.charCodeAt(0), 16777619)
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
  const whole = (from: number, to: number) => from + Math.floor(next() * (to - from + 1))
  return {
    next,
    whole,
    between: (from, to) => from + next() * (to - from),
    normal: () => (next() + next() + next() + next() - 2) * 1.73,
    chance: share => next() < share,
    pick: list => list[whole(0, list.length - 1)]!,
  }
}

/**
 * A part of the world with a home of its own: `const coins = part('coins', build)`, read as `coins(world)`.
 * It may read other parts, and each world has its own copy that routes change in place.
 */
export function part<T>(name: string, build: (world: World, random: Random) => T) {
  const copies = new WeakMap<World, T>()
  return (world: World) => entryOf(copies, world, () => build(world, randomFrom(name)))
}

/** What follows from other parts: it is made anew after a change, and as time goes by. */
export function derived<T>(build: (world: World) => T) {
  const known = new WeakMap<World, { moment: string; value: T }>()
  return (world: World) => {
    const moment = `${world.changes} ${now()}`
    const last = known.get(world)
    if (last?.moment === moment) return last.value
    const value = build(world)
    known.set(world, { moment, value })
    return value
  }
}

/** The entry of a map, made at the first asking. */
export function entryOf<K, V>(
  map: { get: (key: K) => V | undefined; set: (key: K, value: V) => unknown },
  key: K,
  make: () => V,
): V {
  const known = map.get(key)
  if (known !== undefined) return known
  const made = make()
  map.set(key, made)
  return made
}

export const daySeconds = 86_400

/** Seconds since 1970, as the service dates things, so many days before the world began. */
export const daysAgo = (world: World, days: number) =>
  Math.floor(world.startedAt / 1000 - days * daySeconds)

export const now = () => Math.floor(Date.now() / 1000)
export const dateText = (seconds: number) => new Date(seconds * 1000).toISOString()
/** A day as a number like 20261223. */
export const dayNumber = (seconds: number) =>
  Number(dateText(seconds).slice(0, 10).replaceAll('-', ''))
export const round = (value: number, decimals = 2) => Number(value.toFixed(decimals))
