import type { UserProfile } from '@/core/profiles/profile'
import { kvGetObj, kvSetObj, userStore } from '@/core/storage/store'
import { GraphPeriod } from '@/features/portfolio/api/graph'
import { snsDefaultFormat, snsSecondFormat, type SnsCardFormat } from './designs'

/** What the front can show, in the order in which it is offered. */
export const cardItems = ['profit', 'balance', 'earnings', 'portfolio'] as const
export type SnsCardItem = (typeof cardItems)[number]

/** A number of days; 1000 stands for all time. */
export type SnsCardPeriod = `${GraphPeriod}`
export const cardPeriods = Object.values(GraphPeriod) as SnsCardPeriod[]
const USUAL_PERIOD: SnsCardPeriod = '30'

/** What is kept of a card. */
export type SnsCardConfig = {
  format: SnsCardFormat['id']
  /** In the order of the card. */
  activeItem: SnsCardItem[]
  isShowingName: boolean
}

const KEY = 'user.sns'

const isItem = (item: unknown): item is SnsCardItem => cardItems.includes(item as SnsCardItem)

/** What a user chose last. Who took all items away finds them all again. */
export function storedCard(userId: string) {
  const stored = kvGetObj<Partial<SnsCardConfig>>(KEY, userStore(userId)) ?? {}
  const items = Array.isArray(stored.activeItem)
    ? [...new Set(stored.activeItem.filter(isItem))]
    : []
  return {
    type: stored.format === 'second' ? snsSecondFormat : snsDefaultFormat,
    activeItem: items.length > 0 ? items : [...cardItems],
    isShowingName: stored.isShowingName !== false,
  }
}

export const storeCard = (userId: string, config: SnsCardConfig) =>
  kvSetObj(KEY, config, userStore(userId))

/** The period in which the user did best by what stands first on the card; the shorter one of two alike. */
export function findKeyWithHighestDuringDate(
  summary: UserProfile['profit_summary'],
  item: SnsCardItem = 'profit',
): SnsCardPeriod {
  const measure = item === 'earnings' ? 'earning' : 'profit'
  let best = -Infinity
  let found = USUAL_PERIOD
  for (const period of cardPeriods) {
    const result = summary?.[period]?.[measure]
    if (result === undefined || Number(result) <= best) continue
    best = Number(result)
    found = period
  }
  return found
}
