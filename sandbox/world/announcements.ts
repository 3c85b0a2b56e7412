import type { LanguageCode } from '../../src/i18n/languages'
import { daysAgo, part, type World } from './world'

type Text = Record<LanguageCode, string>

export type Announcement = {
  id: string
  title: Text
  content: Text
  categories: string[]
  tags?: string[]
  author?: string
  thumbnail?: string
  createdAt: number
  /** The list is in this order, the largest first; pages begin behind it. */
  importantAt: number
  isDeleted?: boolean
}

const service = 'Quillorn'

const subjects: [Text, Text][] = [
  [
    { en: 'New: alerts for 2,000 pairs', ko: '신규: 2,000개 페어 가격 알림' },
    {
      en: 'From today, every pair of the connected exchanges can have a **price alert**.\n\n## How it works\n\n1. Choose a pair\n2. Set a price\n3. Sleep well\n\nSee the [price list](qor://x?link=market) for all of them.',
      ko: '오늘부터 연결된 거래소의 모든 페어에 **가격 알림**을 설정할 수 있습니다.\n\n## 사용 방법\n\n1. 페어 선택\n2. 가격 설정\n3. 편히 주무세요\n\n전체 목록은 [가격 목록](qor://x?link=market)에서 확인하세요.',
    },
  ],
  [
    { en: 'Maintenance on Sunday night', ko: '일요일 밤 점검 안내' },
    {
      en: 'Portfolios may be late by some minutes between 02:00 and 03:00 UTC. Copy trading goes on.',
      ko: 'UTC 02:00~03:00 사이에 포트폴리오 반영이 몇 분 늦어질 수 있습니다. 카피트레이딩은 정상 운영됩니다.',
    },
  ],
  [
    { en: 'Fees of copy trading in plain words', ko: '카피트레이딩 수수료 쉽게 알아보기' },
    {
      en: '| Profit | Fee |\n| --- | --- |\n| up to $100 | none |\n| above | 10% |\n\n> A month without profit costs nothing.',
      ko: '| 수익 | 수수료 |\n| --- | --- |\n| $100 이하 | 없음 |\n| 초과 | 10% |\n\n> 수익이 없는 달에는 비용이 없습니다.',
    },
  ],
  [
    { en: 'How we reckon profit', ko: '수익률 계산 방식' },
    {
      en: 'Deposits and withdrawals never count as a gain or a loss.\n![A month with two deposits {align: left}](/images/posts/profit-800x500.svg)\n[![Each exchange counts for itself](/images/posts/exchanges-800x500.svg)](https://help.quillorn.example)\n\n| Before | After |\n| --- | --- |\n| ![Gain](/images/posts/loss-600x400.svg) | ![Loss](/images/posts/gain-600x400.svg) |',
      ko: '입금과 출금은 수익이나 손실로 계산되지 않습니다.\n![입금이 두 번 있었던 한 달 {align: left}](/images/posts/profit-800x500.svg)\n[![거래소마다 따로 계산됩니다](/images/posts/exchanges-800x500.svg)](https://help.quillorn.example)\n\n| 이전 | 이후 |\n| --- | --- |\n| ![수익](/images/posts/loss-600x400.svg) | ![손실](/images/posts/gain-600x400.svg) |',
    },
  ],
  [
    { en: 'Copy leaders now show their risk level', ko: '카피 리더의 위험 등급이 표시됩니다' },
    {
      en: 'It follows from the drawdown and the volatility of the last 30 days, and is reckoned anew every night.',
      ko: '최근 30일의 최대 낙폭과 변동성을 바탕으로 매일 밤 새로 계산됩니다.',
    },
  ],
  [
    { en: 'PRO IPs: please allow the new addresses', ko: 'PRO IP: 새로운 주소를 등록해 주세요' },
    {
      en: 'The old addresses work for another 30 days. You find the new ones under **Account > Exchanges**.',
      ko: '기존 주소는 앞으로 30일 동안 사용할 수 있습니다. 새로운 주소는 **내 계정 > 거래소**에서 확인하세요.',
    },
  ],
  [
    { en: 'BloFin can be connected', ko: '블로핀 연결 지원' },
    {
      en: 'Portfolio, rankings and copy trading work with BloFin from today.',
      ko: '오늘부터 블로핀에서 포트폴리오, 랭킹, 카피트레이딩을 이용할 수 있습니다.',
    },
  ],
  [
    { en: 'Beware of false support accounts', ko: '고객센터 사칭에 주의하세요' },
    {
      en: 'We never ask for a password, a code or a secret key, and never write first in a messenger.',
      ko: '퀼론은 비밀번호, 인증 코드, 시크릿 키를 절대 묻지 않으며 메신저로 먼저 연락하지 않습니다.',
    },
  ],
]

const eventTitles: Text[] = [
  { en: 'Quillorn Grand Prix: $50,000 for the best', ko: '퀼론 그랑프리: 총상금 5만 달러' },
  { en: 'Invite a friend and earn points together', ko: '친구를 초대하고 함께 포인트 받기' },
  { en: 'Night Owls: a league for late traders', ko: '올빼미 리그: 밤에 거래하는 트레이더를 위해' },
  { en: 'Fee week: trade for 20% less', ko: '수수료 주간: 20% 할인' },
  { en: 'Market quiz: ten questions, 500 points', ko: '마켓 퀴즈: 열 문제에 500포인트' },
  { en: 'Spring Final: the winners', ko: '봄 결승전: 수상자 발표' },
  { en: 'Write your first post, get double points', ko: '첫 글을 쓰면 포인트 두 배' },
  { en: 'Connect a second exchange and win', ko: '두 번째 거래소를 연결하고 경품 받기' },
  { en: 'Bithumb Masters: join until Friday', ko: '빗썸 마스터즈: 금요일까지 참가 신청' },
  { en: 'One million followers: thank you!', ko: '팔로워 백만 명, 감사합니다!' },
]

const eventText: Text = {
  en: 'Everybody with a connected exchange can take part.\n\n1. Open **Leaderboard > League**\n2. Join with one tap\n3. Trade as you always do\n\nPoints and prizes are paid within three days after the end.',
  ko: '거래소를 연결한 모든 회원이 참여할 수 있습니다.\n\n1. **리더보드 > 리그** 열기\n2. 한 번의 탭으로 참가\n3. 평소처럼 거래하기\n\n포인트와 상금은 종료 후 3일 이내에 지급됩니다.',
}

/** Pictures have whole addresses in a text. */
const withPictures = (text: Text, origin: string): Text => ({
  en: text.en.replaceAll('](/images/', `](${origin}/images/`),
  ko: text.ko.replaceAll('](/images/', `](${origin}/images/`),
})

/** Announcements that differ from the usual one, by their places in the official list. */
const strikingOnes: Record<number, Partial<Announcement>> = {
  0: { tags: ['new', 'important'] },
  1: { tags: ['important'], thumbnail: undefined },
  6: {
    tags: ['new', 'beta'],
    isDeleted: true,
    title: { en: 'Half the fee on every copy this weekend', ko: '주말 한정: 카피 수수료 50% 할인' },
  },
  3: { tags: undefined, thumbnail: undefined, author: undefined },
  7: {
    title: {
      en: 'What changes for exchange keys next month: new addresses for PRO IPs, a shorter wait after every change, a list of the permissions that a key still lacks, and an e-mail two weeks before a key runs out',
      ko: '다음 달부터 거래소 API 키가 이렇게 달라집니다: 새로운 PRO IP 주소, 변경 후 더 짧아진 대기 시간, 키에 부족한 권한을 보여 주는 목록, 그리고 만료 2주 전 이메일 안내',
    },
  },
  5: { categories: ['announcement', 'others'], tags: [] },
}

/** What the service has announced: 45 official posts and 10 events, but nothing of the media. */
export const announcements = part('announcements', (world): Announcement[] => {
  const one = (place: number, first: number, category: string): Announcement => {
    const [title, content] = subjects[place % subjects.length]!
    const createdAt = daysAgo(world, 0.2 + place * 3.3)
    return {
      id: String(first - place),
      title,
      content: withPictures(content, world.origin),
      categories: [category],
      author: service,
      thumbnail:
        place % 3 === 0 ? `${world.origin}/images/news/${category}-${place}.svg` : undefined,
      createdAt,
      importantAt: createdAt,
    }
  }
  const official = Array.from({ length: 45 }, (_, place) => ({
    ...one(place, 45, 'announcement'),
    ...strikingOnes[place],
  }))
  const events = Array.from({ length: 10 }, (_, place) => {
    const event = one(place, 110, 'event')
    return { ...event, title: eventTitles[place]!, content: eventText }
  })
  return [...official, ...events].toSorted((a, b) => b.importantAt - a.importantAt)
})

const koreanTime = 9 * 3600

/** As the service writes it: the time in Korea, with its zone. */
const orderText = (seconds: number) =>
  new Date((seconds + koreanTime) * 1000).toISOString().replace('Z', '+09:00')

export const announcementRecord = (announcement: Announcement, language: LanguageCode) => {
  const { id, title, content, author, createdAt, importantAt, ...rest } = announcement
  const { categories, tags, thumbnail } = rest
  return {
    id,
    title: title[language],
    content: content[language],
    thumbnail,
    categories,
    tags,
    user: author && { name: author },
    created_at: createdAt,
    important_at: orderText(importantAt),
  }
}

/** A page of the list; `before` is what the last one of the page before was ordered by. */
export function announcementsBefore(world: World, category: string, before: string, size: number) {
  const end = before === '0' ? Infinity : Date.parse(before) / 1000
  return announcements(world)
    .filter(({ categories }) => category === '' || categories.includes(category))
    .filter(({ importantAt }) => importantAt < end)
    .slice(0, size)
}
