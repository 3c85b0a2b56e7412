import type { LanguageCode } from '../../src/i18n/languages'
import { daysAgo, part, type World } from './world'

type HubPost = {
  id: string
  title?: Record<LanguageCode, string>
  content: Record<LanguageCode, string>
  owner?: Record<LanguageCode, string>
  link: string
  thumbnail?: string
  type: string
  createdAt: number
  priority?: number
}

const headlines: Record<LanguageCode, string>[] = [
  {
    en: 'Bitcoin holds its ground after a calm weekend',
    ko: '비트코인, 잠잠한 주말 지나며 보합세',
  },
  { en: 'Fees on the main chain fall to a yearly low', ko: '비트코인 네트워크 수수료, 연중 최저' },
  {
    en: 'Three funds ask for permission to hold ether',
    ko: '자산운용사 3곳, 이더리움 보유 승인 신청',
  },
  {
    en: 'A market maker explains what happened on Tuesday night',
    ko: '마켓메이커, 화요일 밤 급락 경위 해명',
  },
  { en: 'Stable coins: who holds the reserves?', ko: '스테이블코인 준비금, 누가 보유하나' },
  { en: 'Miners sell less than a month ago', ko: '비트코인 채굴자 매도 물량, 한 달 새 감소' },
  {
    en: 'Regulators of five countries meet on Thursday to talk about how exchanges keep the money of their customers',
    ko: '5개국 규제 당국, 거래소의 고객 자산 보관 방식을 논의하기 위해 목요일 회동',
  },
  {
    en: 'Options traders pay up for protection into January',
    ko: '옵션 시장, 1월 하락에 대비하는 수요 증가',
  },
  {
    en: 'Solana processes a record number of transactions',
    ko: '솔라나, 일일 거래 건수 사상 최대',
  },
  {
    en: 'A pension fund doubles its share of bitcoin to 2%',
    ko: '해외 연기금, 비트코인 비중 2%로 두 배 확대',
  },
  {
    en: 'Ether staking passes a third of the supply',
    ko: '이더리움 스테이킹, 전체 공급량의 3분의 1 돌파',
  },
  {
    en: 'Bridge refunds users after a loss of $9 million',
    ko: '브리지 서비스, 900만 달러 피해 전액 보상',
  },
  {
    en: 'Korean exchanges see the busiest week since spring',
    ko: '국내 거래소 거래량, 봄 이후 최대',
  },
  { en: 'Why funding rates turned negative overnight', ko: '밤사이 펀딩비가 음수로 돌아선 이유' },
  {
    en: 'Long-term holders have stopped selling, data shows',
    ko: '비트코인 장기 보유자, 매도 멈췄다',
  },
  { en: 'The next big upgrade has a date', ko: '이더리움, 다음 업그레이드 일정 확정' },
  { en: 'Dollar slips, gold and bitcoin rise together', ko: '달러 약세에 금·비트코인 동반 상승' },
  {
    en: 'Two exchanges list their first tokenised shares',
    ko: '거래소 두 곳, 토큰화 주식 첫 상장',
  },
  { en: 'What the futures curve says about the new year', ko: '선물 시장으로 보는 새해 전망' },
]

const details = {
  en: 'Volumes stayed below the average of the last thirty days, and most traders waited.',
  ko: '거래량이 최근 30일 평균을 밑돌며 관망세가 이어졌습니다.',
}

const sources = [
  { type: 'twitter', owner: { en: 'chainwatch', ko: 'chainwatch' } },
  { type: 'youtube', owner: { en: 'Morning Markets', ko: '모닝마켓' } },
  { type: 'article', owner: { en: 'The Ledger', ko: '코인경제' } },
]

const nightTitles = [
  {
    en: 'Asia starts the day with a quiet bid for bitcoin',
    ko: '아시아 시장, 비트코인 소폭 매수세로 출발',
  },
  { en: 'Wall Street closes mixed, coins follow', ko: '뉴욕증시 혼조 마감, 코인 시장도 혼조' },
]

/** Just before and after the last midnight of this machine: two days, and minutes between them. */
function aroundMidnight() {
  const midnight = new Date().setHours(0, 0, 0, 0) / 1000
  return [midnight + 60, midnight - 60] as const
}

/** `first` is the newest headline: two feeds that begin with the same one would look like one. */
function feed(world: World, kind: string, first: number): HubPost[] {
  const [after, before] = aroundMidnight()
  const { origin } = world
  const strikingOnes: Record<number, Partial<HubPost>> = {
    11: { title: undefined },
    12: { owner: undefined, thumbnail: undefined },
    13: { link: 'qor://x?link=market' },
    15: { priority: undefined },
    17: { title: undefined, owner: undefined, thumbnail: undefined, type: 'article' },
  }
  const posts = Array.from({ length: 58 }, (_, place): HubPost => {
    const { type, owner } = sources[place % sources.length]!
    const createdAt = daysAgo(world, first * 0.003 + place * 0.17)
    return {
      id: `${kind}-${place + 1}`,
      title: headlines[(first + place) % headlines.length],
      content: details,
      owner,
      link: `${origin}/web/en/news/${kind}-${place + 1}`,
      thumbnail: `${origin}/images/news/${kind}-${place + 1}.svg`,
      type,
      createdAt,
      priority: createdAt,
      ...strikingOnes[place],
    }
  })
  const nightly = [after, before].map((time, index): HubPost => {
    const title = nightTitles[index]!
    return { ...posts[5]!, id: `${kind}-night-${index}`, title, createdAt: time, priority: time }
  })
  return [...posts, ...nightly].toSorted((a, b) => b.createdAt - a.createdAt)
}

/** What the service has gathered from elsewhere, three pages of each, the newest first. */
export const hubPosts = part('hub posts', world => ({
  trending: feed(world, 'trending', 0),
  live: feed(world, 'live', 8),
}))

export const hubPostRecord = (post: HubPost, language: LanguageCode) => ({
  id: post.id,
  title: post.title?.[language] ?? '',
  content: post.content[language],
  owner: { name: post.owner?.[language] ?? '' },
  link: post.link,
  thumbnail: post.thumbnail,
  type: post.type,
  created_at: post.createdAt,
  priority: post.priority,
})
