import type { LanguageCode } from '../../src/i18n/languages'
import { daysAgo, part, type World } from './world'

type HubPost = {
  id: string
  title?: Record<LanguageCode, string>
  content: Record<LanguageCode, string>
  owner?: string
  link: string
  thumbnail?: string
  type: string
  createdAt: number
  priority?: number
}

const headlines: Record<LanguageCode, string>[] = [
  {
    en: 'Bitcoin holds its ground after a calm weekend',
    ko: '비트코인, 조용한 주말 이후 가격 유지',
  },
  { en: 'Fees on the main chain fall to a yearly low', ko: '메인 체인 수수료, 연중 최저치 기록' },
  { en: 'Three funds ask for permission to hold ether', ko: '펀드 세 곳, 이더 보유 승인 신청' },
  {
    en: 'A market maker explains what happened on Tuesday night',
    ko: '시장 조성자, 화요일 밤 상황 설명',
  },
  { en: 'Stable coins: who holds the reserves?', ko: '스테이블코인 준비금, 누가 보유하나' },
  { en: 'Miners sell less than a month ago', ko: '채굴자 매도, 한 달 전보다 감소' },
  {
    en: 'Regulators of five countries meet on Thursday to talk about how exchanges keep the money of their customers',
    ko: '5개국 규제 당국, 거래소의 고객 자산 보관 방식을 논의하기 위해 목요일 회동',
  },
]

const details = {
  en: 'Volumes stayed below the average of the last thirty days, and most traders waited.',
  ko: '거래량은 최근 30일 평균을 밑돌았고 대부분의 트레이더가 관망했습니다.',
}

const sources = [
  { type: 'twitter', owner: 'chainwatch' },
  { type: 'youtube', owner: 'Morning Markets' },
  { type: 'article', owner: 'The Ledger' },
]

/** Just before and after the last midnight of this machine: two days, and minutes between them. */
function aroundMidnight() {
  const midnight = new Date().setHours(0, 0, 0, 0) / 1000
  return [midnight + 60, midnight - 60] as const
}

function feed(world: World, kind: string): HubPost[] {
  const [after, before] = aroundMidnight()
  const { origin } = world
  const strikingOnes: Record<number, Partial<HubPost>> = {
    1: { title: undefined },
    2: { owner: undefined, thumbnail: undefined },
    3: { link: 'qor://x?link=market' },
    4: { priority: undefined },
    7: { title: undefined, owner: undefined, thumbnail: undefined, type: 'article' },
  }
  const posts = Array.from({ length: 58 }, (_, place): HubPost => {
    const { type, owner } = sources[place % sources.length]!
    const createdAt = daysAgo(world, place * 0.17)
    return {
      id: `${kind}-${place + 1}`,
      title: headlines[place % headlines.length],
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
    const title = { en: `Around midnight, part ${2 - index}`, ko: `자정 무렵 ${2 - index}부` }
    return { ...posts[5]!, id: `${kind}-night-${index}`, title, createdAt: time, priority: time }
  })
  return [...posts, ...nightly].toSorted((a, b) => b.createdAt - a.createdAt)
}

/** What the service has gathered from elsewhere, three pages of each, the newest first. */
export const hubPosts = part('hub posts', world => ({
  trending: feed(world, 'trending'),
  live: feed(world, 'live'),
}))

export const hubPostRecord = (post: HubPost, language: LanguageCode) => ({
  id: post.id,
  title: post.title?.[language] ?? '',
  content: post.content[language],
  owner: { name: post.owner ?? '' },
  link: post.link,
  thumbnail: post.thumbnail,
  type: post.type,
  created_at: post.createdAt,
  priority: post.priority,
})
