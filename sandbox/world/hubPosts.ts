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
  {
    en: 'Options traders pay up for protection into January',
    ko: '옵션 시장, 1월 대비 하락 방어 수요 증가',
  },
  {
    en: 'Solana processes a record number of transactions',
    ko: '솔라나, 일일 거래 건수 사상 최대',
  },
  {
    en: 'A pension fund doubles its share of bitcoin to 2%',
    ko: '한 연기금, 비트코인 비중 2%로 두 배 확대',
  },
  {
    en: 'Ether staking passes a third of the supply',
    ko: '이더리움 스테이킹, 전체 공급량의 3분의 1 돌파',
  },
  {
    en: 'Bridge refunds users after a loss of $9 million',
    ko: '브리지 서비스, 900만 달러 손실 후 이용자에게 환급',
  },
  {
    en: 'Korean exchanges see the busiest week since spring',
    ko: '국내 거래소, 봄 이후 가장 활발한 한 주',
  },
  { en: 'Why funding rates turned negative overnight', ko: '밤사이 펀딩비가 음수로 돌아선 이유' },
  { en: 'Long-term holders have stopped selling, data shows', ko: '장기 보유자 매도세 멈춰' },
  { en: 'The next big upgrade has a date', ko: '다음 대규모 업그레이드 일정 확정' },
  { en: 'Dollar slips, gold and bitcoin rise together', ko: '달러 약세, 금과 비트코인 동반 상승' },
  {
    en: 'Two exchanges list their first tokenised shares',
    ko: '거래소 두 곳, 토큰화 주식 첫 상장',
  },
  { en: 'What the futures curve says about the new year', ko: '선물 곡선으로 보는 새해 전망' },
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

const nightTitles = [
  {
    en: 'Asia starts the day with a quiet bid for bitcoin',
    ko: '아시아, 조용한 비트코인 매수로 하루 시작',
  },
  { en: 'Wall Street closes mixed, coins follow', ko: '월가 혼조 마감, 코인도 뒤따라' },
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
    const title = nightTitles[index]!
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
