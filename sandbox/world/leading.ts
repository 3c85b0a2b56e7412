import { refuse } from '../answers'
import { botOn, leaveCopiers } from './copyBots'
import { exchanges } from './exchanges'
import { isConnecting, keys, type Key } from './keys'
import { formerLeaders, leaders, leadersOf, type Leader } from './leaders'
import { samplePersonOf } from './samplePeople'
import type { User } from './users'
import { daysAgo, daySeconds, entryOf, now, part, round, type World } from './world'

/** What a sample key hears when it wants to lead, whatever it is like; `lockedFor` is in days. */
export type Verdict = {
  states?: number[]
  lockedFor?: number
  answer?: { status: number; text?: string }
}

const canLead = 1
const leadsAlready = 2
const copiesSomebody = 3
const exchangeNotSupported = 4
const tooNew = 5
const balanceTooSmall = 6
const locked = 7

export const leaderSpecs = (world: World) => ({
  minimum_days_to_lead: 7,
  minimum_balance: 500,
  commission_percent: 15,
  days_locked_before_lead_again: 14,
  exchanges: exchanges(world)
    .filter(exchange => exchange.copying)
    .map(({ name }) => name),
  copier_commission_percent: 30,
})

/** Until when a key may not lead again. */
const locks = part(
  'leading locks',
  world =>
    new Map(
      [...keys(world).values()].flatMap(({ id, verdict }) =>
        verdict?.lockedFor ? [[id, daysAgo(world, -verdict.lockedFor)]] : [],
      ),
    ),
)
export const lockOf = (world: World, key: Key) => {
  const until = locks(world).get(key.id) ?? 0
  return until > now() ? until : undefined
}

/** Whether a key may lead, as a list that starts with `canLead`, or is empty, or tells why not. */
export function leadStatesOf(world: World, key: Key): number[] {
  if (leaders(world).has(key.id)) return [leadsAlready]
  const set = key.verdict?.states
  if (lockOf(world, key) && !set?.includes(locked)) return [locked]
  if (set) return set
  const specs = leaderSpecs(world)
  const isNew = now() - key.createdAt < specs.minimum_days_to_lead * daySeconds
  const reasons = [
    botOn(world, key.id) && copiesSomebody,
    !specs.exchanges.includes(key.exchange) && exchangeNotSupported,
    isNew && tooNew,
    (isConnecting(key) || key.balance < specs.minimum_balance) && balanceTooSmall,
  ].filter(reason => typeof reason === 'number')
  return reasons.length === 0 ? [canLead] : reasons
}

type Past = { income: number; pendingPay: number; bannedUntil: number }

const pasts = part('earlier leading', () => new Map<string, Past>())

/** What is left of a user's earlier leading. */
const pastOf = (world: World, userId: string) =>
  entryOf(pasts(world), userId, () => {
    const { income = 0, banned = 0 } = samplePersonOf(userId)?.ledBefore ?? {}
    return { income, pendingPay: 0, bannedUntil: banned && daysAgo(world, -banned / 24) }
  })

/** A user's own leading, with what earlier leading brought. */
export function leadingOf(world: World, userId: string) {
  const own = leadersOf(world, userId)
  const { income, pendingPay, bannedUntil } = pastOf(world, userId)
  return {
    own,
    income: round(own.reduce((sum, leader) => sum + leader.totalPaid, income)),
    pendingPay: round(own.reduce((sum, leader) => sum + leader.pendingPay, pendingPay)),
    bannedUntil: bannedUntil > now() ? bannedUntil : undefined,
  }
}

export const isLeaderNameTaken = (world: World, name: string, user: User) =>
  name.toLowerCase() === 'taken_name' ||
  [...leaders(world).values()].some(
    leader => leader.userId !== user.id && leader.name.toLowerCase() === name.toLowerCase(),
  )

/** What copiers see of a leader, as calls send it. */
export type LeaderFace = {
  copy_lead_name: string
  leader_status: string
  min_copy_balance: number
  max_copier: number
  thumbnail: string
}

const isWithin = (value: unknown, least: number, most: number) =>
  Number.isInteger(value) && (value as number) >= least && (value as number) <= most

/** Reads what a call wants to change, and refuses what no form should have let through. */
function faceFrom(world: World, key: Key, user: User, face: Partial<LeaderFace>): Partial<Leader> {
  const { copy_lead_name: name, leader_status: memo, thumbnail } = face
  const { min_copy_balance: minBalance, max_copier: maxCopiers } = face
  const isSound =
    (name === undefined || /^[A-Za-z0-9[\]_]{4,25}$/.test(name)) &&
    (memo === undefined || (typeof memo === 'string' && memo.length <= 600)) &&
    (thumbnail === undefined || String(thumbnail).startsWith(`${world.origin}/images/`)) &&
    (minBalance === undefined || isWithin(minBalance, 200, 2000)) &&
    (maxCopiers === undefined || isWithin(maxCopiers, 10, 50))
  if (!isSound) refuse(5000)
  if (name !== undefined && isLeaderNameTaken(world, name, user)) refuse(5012)
  if (minBalance !== undefined && minBalance > Math.max(200, key.balance)) refuse(6010)
  const changes = { name, memo, thumbnail, minBalance, maxCopiers }
  return Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined))
}

export function startLeading(world: World, key: Key, user: User, face: Partial<LeaderFace>) {
  if (!face.copy_lead_name) refuse(5004)
  const changes = faceFrom(world, key, user, face)
  const { answer } = key.verdict ?? {}
  if (answer) refuse(answer.status, answer.text)
  if (leadingOf(world, user.id).bannedUntil) refuse(6015)
  const [state = canLead] = leadStatesOf(world, key)
  if (state === locked) refuse(6013)
  if (state === balanceTooSmall) refuse(6010)
  if (state !== canLead) refuse(6009)
  leaders(world).set(key.id, {
    id: key.id,
    userId: user.id,
    name: face.copy_lead_name,
    thumbnail: '',
    memo: '',
    exchange: key.exchange,
    copiers: 0,
    maxCopiers: 10,
    minBalance: 200,
    aum: 0,
    totalPaid: 0,
    pendingPay: 0,
    startedAt: now(),
    wins: 0,
    losses: 0,
    isRanked: true,
    ...changes,
  })
  formerLeaders(world).delete(key.id)
}

export function changeFace(world: World, key: Key, user: User, face: Partial<LeaderFace>) {
  const changes = faceFrom(world, key, user, face)
  if (Object.keys(changes).length === 0) return
  Object.assign(leaders(world).get(key.id) ?? refuse(6008), changes)
}

/** The key is locked for a while, and what its copiers still owe is paid later. */
export function stopLeading(world: World, leader: Leader) {
  const { id, userId, totalPaid, pendingPay } = leader
  const past = pastOf(world, userId)
  past.income += totalPaid
  past.pendingPay += pendingPay
  leaveCopiers(world, id)
  leaders(world).delete(id)
  formerLeaders(world).set(id, { ...leader, copiers: 0, aum: 0 })
  locks(world).set(id, now() + leaderSpecs(world).days_locked_before_lead_again * daySeconds)
}
