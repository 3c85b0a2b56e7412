import { refuse } from '../answers'
import { users } from './users'
import { part, type World } from './world'

/** What a person allowed at another service: to sign in here, or to connect the account there. */
export type Grant = {
  /** The service as sign-ins name it: "gmail", "okx". */
  network: string
  purpose: 'login' | 'register'
  isKnown: boolean
  /** The exchange hasn't seen the person's papers. */
  isUnverified?: boolean
}

/** An exchange as sign-ins name it. */
export const networkOf = (exchange: string) => (exchange === 'okex' ? 'okx' : exchange)

const grants = part('grants', () => new Map<string, Grant>())

/** The person whom a service knows already. */
export const knownPerson = (world: World, network: string) =>
  [...users(world).values()].find(user => user.network === network && !user.isDeleted)

/** Gives a token for what was allowed. It is good once, and nobody can make one up. */
export function issue(world: World, grant: Grant) {
  const token = crypto.randomUUID()
  grants(world).set(token, grant)
  return token
}

export function redeem(
  world: World,
  network: string,
  purpose: Grant['purpose'],
  token = '',
): Grant {
  const grant = grants(world).get(token)
  if (grant?.network !== network || grant.purpose !== purpose) refuse(5006)
  grants(world).delete(token)
  return grant
}
