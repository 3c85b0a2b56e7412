import type { SandboxContext } from './answers'
import { refuse } from './answers'
import { keys, type Key } from './world/keys'
import { showsHistoryTo } from './world/profiles'
import { users, type User } from './world/users'
import { entryOf, part, type World } from './world/world'

const endedTokens = part('ended tokens', () => new Set<string>())
const givenTokens = part('given tokens', () => new Map<string, string[]>())

export function newToken(world: World, { id }: User) {
  // It names its user, so that a page stays signed in when the stand-in starts anew.
  const token = `${id}.${crypto.randomUUID()}`
  entryOf(givenTokens(world), id, () => []).push(token)
  return token
}

/** Signs a user out everywhere. */
export function endSessionsOf(world: World, { id }: User) {
  for (const token of givenTokens(world).get(id) ?? []) endSession(world, token)
}

export function endSession(world: World, token: string) {
  endedTokens(world).add(token)
}

export const tokenOf = (c: SandboxContext) => c.req.header('access-token') ?? ''

/** The user whom a living token signs in. */
export function userWithToken({ var: { world } }: SandboxContext, token: string) {
  const [id = '', secret] = token.split('.')
  return secret && !endedTokens(world).has(token) ? users(world).get(id) : undefined
}

/** Whom a page of the web site was opened for: the token in its address signs them in. */
export const userOfPage = (c: SandboxContext, token = '') =>
  userWithToken(c, token.replace('refresh-', ''))

/** The user who asks, or nobody when the call carries no living token. */
export const viewerOf = (c: SandboxContext): User | undefined => userWithToken(c, tokenOf(c))

/** The user who asks, on calls that are for signed-in users only. */
export const signedIn = (c: SandboxContext): User => viewerOf(c) ?? refuse(5001)

/** An exchange key of the user who asks. */
export function ownKey(c: SandboxContext, id = ''): Key {
  const user = signedIn(c)
  const key = keys(c.var.world).get(id)
  return key?.userId === user.id ? key : refuse(5000)
}

/** Whom a call is about. */
export function someone(c: SandboxContext, id = ''): User {
  const user = users(c.var.world).get(id)
  return user && !user.isDeleted ? user : refuse(5013)
}

/** One whose keys, orders and earnings the user who asks may see. */
export function openTrader(c: SandboxContext, id = ''): User {
  const viewer = signedIn(c)
  const trader = someone(c, id)
  return showsHistoryTo(c.var.world, trader, viewer) ? trader : refuse(5024)
}
