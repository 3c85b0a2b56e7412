import type { League } from './leagues'
import { harbourLeader, polarTrader } from './samplePeople'

type LeaguePlan = Partial<Omit<League, 'members' | 'removed'>> & {
  id: string
  en: string
  ko: string
  /** Days from now; `register` is the deadline. */
  start?: number
  end?: number
  register?: number
  /** The share of all who could take part and do. */
  share?: number
  /** Sample people who take part. */
  joined?: string[]
}

export const joiningSamples = [polarTrader, harbourLeader]

/** The leagues of now, of which a few are featured. */
const currentPlans: LeaguePlan[] = [
  {
    id: 'grand-prix',
    en: 'Quillorn Grand Prix',
    ko: '퀼론 그랑프리',
    prize: '$50,000',
    start: -9,
    end: 21.2,
    register: 6,
    share: 0.985,
    joined: [polarTrader, harbourLeader],
    hasBanner: true,
  },
  {
    id: 'open-cup',
    en: 'Open Cup',
    ko: '오픈컵',
    prize: '$10,000',
    start: -4,
    end: 17.3,
    register: 3,
    minBalance: 1000,
    share: 0.3,
  },
  {
    id: 'bybit-sprint',
    en: 'Bybit Sprint',
    ko: 'Bybit 스프린트',
    exchange: 'bybit',
    prize: '5,000 USDT',
    start: -6,
    end: 1.25,
    register: 0.5,
    share: 0.6,
    joined: [polarTrader],
  },
  {
    id: 'night-owls',
    en: 'Night Owls',
    ko: '올빼미 리그',
    prize: '$2,500',
    start: 1.25,
    end: 15.4,
    register: 1.2,
    share: 0.05,
  },
  {
    id: 'spring-final',
    en: 'Season Final',
    ko: '시즌 결승전',
    exchange: 'okex',
    prize: '$20,000',
    start: -32,
    end: -2,
    register: -25,
    canJoin: false,
    share: 0.5,
    joined: [harbourLeader],
    hasBanner: true,
  },

  // One for each way in which joining can be refused.
  {
    id: 'gateio-launch',
    en: 'Gate.io Launch League',
    ko: 'Gate.io 런칭 리그',
    exchange: 'gateio',
    hasIcon: false,
    start: -2,
    end: 12,
    register: 8,
  },
  {
    id: 'late-entry',
    hasIcon: false,
    en: 'Early Birds',
    ko: '얼리버드 리그',
    start: -10,
    end: 11,
    register: -3,
    share: 0.1,
  },
  {
    id: 'whales',
    en: 'Whales Only',
    ko: '고래 리그',
    minBalance: 10_000_000,
    prize: '3 BTC',
    start: -3,
    end: 10,
    register: 7,
  },
  {
    id: 'second-chance',
    en: 'One Shot League',
    ko: '원샷 리그',
    start: -5,
    end: 9,
    register: 6,
    share: 0.1,
    answer: { status: 5042 },
  },
  {
    id: 'invitation',
    en: 'By Invitation',
    ko: '초대 리그',
    start: -5,
    end: 8,
    register: 5,
    share: 0.05,
    answer: { status: 5028 },
  },
  {
    id: 'silent',
    en: 'Quiet Hours League',
    ko: '새벽 리그',
    start: -5,
    end: 7,
    register: 5,
    share: 0.05,
    answer: { status: 5099, text: '' },
  },
  {
    id: 'broken',
    en: 'Breakout League',
    ko: '돌파 리그',
    start: -5,
    end: 6,
    register: 5,
    share: 0.05,
    answer: { http: 500 },
  },

  // What else a league can be like.
  { id: 'endless', en: 'Endless League', ko: '무제한 리그', start: -60, end: 0, share: 0.2 },
  {
    id: 'no-deadline',
    en: 'Come Any Time',
    ko: '상시 참가 리그',
    start: -7,
    end: 5.1,
    share: 0.15,
  },
  {
    id: 'small-circle',
    en: 'Small Circle',
    ko: '소수정예 리그',
    prize: '100 USDT',
    start: -12,
    end: 4.2,
    register: -8,
    canJoin: false,
    share: 0.012,
    joined: [polarTrader],
  },
  {
    id: 'bithumb-masters',
    en: 'Bithumb Masters',
    ko: 'Bithumb 마스터즈',
    exchange: 'bithumb',
    prize: '₩5,000,000',
    start: -3,
    end: 3.2,
    register: 2,
    share: 0.6,
  },
  {
    id: 'old-market',
    en: 'Old Market Reunion',
    ko: '올드마켓 동창회',
    exchange: 'oldmarket',
    start: -3,
    end: 0.03,
    register: 0.02,
    share: 1,
  },
  { id: 'draft', en: 'Unannounced League', ko: '미공개 리그', start: 10, end: 18, isActive: false },
]

/** Leagues whose pages look different from the rest. */
const strikingPlans: LeaguePlan[] = [
  {
    id: 'bitmex-classic',
    en: 'BitMEX Classic',
    ko: 'BitMEX 클래식',
    exchange: 'bitmex',
    start: -8,
    end: 4.5,
    register: 2,
    share: 0.4,
  },
  {
    id: 'blofin-open',
    en: 'BloFin Open',
    ko: 'BloFin 오픈',
    exchange: 'blofin',
    prize: undefined,
    start: -8,
    end: 4.4,
    register: 2,
    share: 0.4,
  },
]

/** The leagues of earlier months, enough for a second page. */
const pastPlans = Array.from({ length: 14 }, (_, index): LeaguePlan => {
  const edition = 31 - index
  return {
    id: `past-${index + 1}`,
    en: `Quillorn Cup ${edition}`,
    ko: `제${edition}회 퀼론컵`,
    start: -20 - index * 8,
    end: -6 - index * 8,
    register: -12 - index * 8,
    canJoin: false,
    share: 0.06,
    joined: index === 0 ? [polarTrader] : [],
  }
})

export const leaguePlans = [...currentPlans, ...pastPlans, ...strikingPlans]

/** What the leaderboard features. The service may name a league that isn't listed. */
export const shownLeagues = [
  { id: 'open-cup', show: 80 },
  { id: 'grand-prix', show: 100, promote: true },
  { id: 'night-owls', show: 60 },
  { id: 'bybit-sprint', show: 70 },
  { id: 'spring-final', show: 10 },
  { id: 'draft', show: 5 },
]
