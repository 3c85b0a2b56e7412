import { leadingOf } from './leading'
import { samplePersonOf } from './samplePeople'
import { users, type User } from './users'
import { daysAgo, entryOf, part, randomFrom, round, type World } from './world'

type Payment = { copier: User; amount: number; paidAt: number }

const payments = part('leader payments', () => new Map<string, Payment[]>())

/** What copiers have paid to a leader, the newest first: together it is the income that the leader's record tells. */
export const paymentsTo = (world: World, userId: string) =>
  entryOf(payments(world), userId, () => {
    const { income } = leadingOf(world, userId)
    if (income === 0) return []
    const count = samplePersonOf(userId)?.payments ?? 8
    const random = randomFrom(`payments to ${userId}`)
    const shares = Array.from({ length: count }, () => random.between(1, 5))
    const sum = shares.reduce((all, share) => all + share, 0)
    const copiers = [...users(world).values()].slice(25, 400)
    return shares.map((share, index) => ({
      copier: random.pick(copiers),
      amount: round((income * share) / sum),
      paidAt: daysAgo(world, index * 2.3 + 0.4),
    }))
  })
