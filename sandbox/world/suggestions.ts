import type { LanguageCode } from '../../src/i18n/languages'
import { followedBy } from './follows'
import { leadersOf } from './leaders'
import { graphOf, ranking, resultOf } from './performance'
import { activeExchanges, analyticsOf, isMaskedFor } from './profiles'
import { jonasKeller, polarTrader } from './samplePeople'
import { nameIn, users, type User } from './users'
import { daysAgo, part, type World } from './world'

/** The best of the whole month who let others see something, and two who would be missed. */
const suggested = part('suggested traders', world => {
  const best = ranking(world, { period: '30' })
    .map(({ userId }) => users(world).get(userId)!)
    .filter(({ privacyLevel, createdAt }) => privacyLevel < 2 && createdAt < daysAgo(world, 30))
    .map(({ id }) => id)
  return [...new Set([...best.slice(0, 2), jonasKeller, ...best.slice(2, 6), polarTrader, ...best])]
    .slice(0, 16)
    .map(id => users(world).get(id)!)
})

const leadingDigit = (value: number) => Number(value.toPrecision(1))

export const suggestions = (world: World, language: LanguageCode, viewer?: User) =>
  suggested(world)
    .filter(user => !user.isDeleted)
    .map(user => {
      const { balance = 0, earning = 0, profit = 0 } = resultOf(world, user.id, '30') ?? {}
      const isMasked = isMaskedFor(world, user, viewer)
      const mask = isMasked ? leadingDigit : (value: number) => value
      return {
        user_id: user.id,
        username: nameIn(language, user),
        thumbnail: user.thumbnail,
        copy_allowed: leadersOf(world, user.id).length > 0,
        exchanges: activeExchanges(world, user.id),
        current_balance: mask(balance),
        score: profit,
        earning: mask(earning),
        mdd: analyticsOf(world, user.id)?.max_draw_down_per_month ?? 0,
        is_following: viewer !== undefined && followedBy(world, viewer.id).has(user.id),
        graph_data: graphOf(world, user.id, 30).map(({ day, score }) => ({ day, profit: score })),
        is_masked: isMasked,
      }
    })
