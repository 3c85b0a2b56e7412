import type { LanguageCode } from '../../src/i18n/languages'
import { polarTrader } from './samplePeople'
import { nameIn, users } from './users'
import { daysAgo, derived, randomFrom, round, type World } from './world'

const hour = 1 / 24

/** What the friends of one sample account have brought it, the newest first; two came in the same second. */
export const friendsPayments = derived((world: World) => {
  const random = randomFrom('referral payments')
  const friends = [...users(world).values()].slice(0, 900).filter((_, place) => place % 75 === 41)
  const ages = Array.from({ length: 45 }, (_, place) => (place + random.next()) * 30 * hour)
  return ages.map((age, place) => ({
    // A few trade far more than the others.
    friend: friends[Math.floor(friends.length * random.next() ** 1.5)]!,
    // A share of fees, which are small for most and now and then large.
    amount: round(10 ** random.between(-0.3, 1.6)),
    coin: place % 4 ? 'USDC' : 'USDT',
    referral_type: 'fee',
    timestamp: daysAgo(world, place === 8 ? ages[7]! : age),
  }))
})

const pageLength = 20

export const referralPayments = (
  world: World,
  userId: string,
  before: number,
  language: LanguageCode,
) =>
  (userId === polarTrader ? friendsPayments(world) : [])
    .filter(({ timestamp }) => !before || timestamp < before)
    .slice(0, pageLength)
    .map(({ friend, ...payment }) => ({ ...payment, username: nameIn(language, friend) }))

export function referralDetails(world: World, userId: string) {
  const { referralCode } = users(world).get(userId)!
  const payments = userId === polarTrader ? friendsPayments(world) : []
  return {
    my_code: referralCode,
    my_link: `${world.origin}/web/en/login?referral=${referralCode}`,
    earning: round(payments.reduce((sum, { amount }) => sum + amount, 0)),
    lucrative: userId === polarTrader ? 12 : 0,
    count: userId === polarTrader ? 31 : 0,
  }
}
