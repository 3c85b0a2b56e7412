import { users } from './users'
import { daysAgo, derived, randomFrom, round, type World } from './world'

const hour = 1 / 24

/** What the friends of one sample account have brought it, the newest first; two came in the same second. */
const paymentsTo = derived((world: World) => {
  const random = randomFrom('referral payments')
  const friends = [...users(world).values()].slice(0, 900).filter((_, place) => place % 75 === 41)
  return Array.from({ length: 45 }, (_, place) => ({
    // A few trade far more than the others.
    username: friends[Math.floor(friends.length * random.next() ** 1.5)]!.name,
    amount: round(0.75 + ((place * 37) % 90) * 0.23),
    coin: place % 4 ? 'USDC' : 'USDT',
    referral_type: 'fee',
    timestamp: daysAgo(world, (place === 8 ? 7 : place) * 30 * hour),
  }))
})

const pageLength = 20

export const referralPayments = (world: World, userId: string, before: number) =>
  (userId === '1' ? paymentsTo(world) : [])
    .filter(({ timestamp }) => !before || timestamp < before)
    .slice(0, pageLength)

export function referralDetails(world: World, userId: string) {
  const { referralCode } = users(world).get(userId)!
  const payments = userId === '1' ? paymentsTo(world) : []
  return {
    my_code: referralCode,
    my_link: `${world.origin}/web/en/login?referral=${referralCode}`,
    earning: round(payments.reduce((sum, { amount }) => sum + amount, 0)),
    lucrative: userId === '1' ? 12 : 0,
    count: userId === '1' ? 31 : 0,
  }
}
