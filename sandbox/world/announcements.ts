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
      en: 'Deposits and withdrawals never count as a gain or a loss.\n![Four steps to a figure {align: left}](/images/guides/profit-4.svg)\n[![Each exchange counts for itself](/images/guides/exchanges-1.svg)](https://help.quillorn.example)\n\n| Before | After |\n| --- | --- |\n| ![Gain](/images/guides/before-1.svg) | ![Loss](/images/guides/after-1.svg) |',
      ko: '입금과 출금은 수익이나 손실로 계산되지 않습니다.\n![계산의 네 단계 {align: left}](/images/guides/profit-4.svg)\n[![거래소마다 따로 계산됩니다](/images/guides/exchanges-1.svg)](https://help.quillorn.example)\n\n| 이전 | 이후 |\n| --- | --- |\n| ![수익](/images/guides/before-1.svg) | ![손실](/images/guides/after-1.svg) |',
    },
  ],
]

/** Pictures have whole addresses in a text. */
const withPictures = (text: Text, origin: string): Text => ({
  en: text.en.replaceAll('](/images/', `](${origin}/images/`),
  ko: text.ko.replaceAll('](/images/', `](${origin}/images/`),
})

const longTitle = (start: string, text: string) =>
  (start + text.repeat(Math.ceil(200 / text.length))).slice(0, 200)

/** Announcements that differ from the usual one, by their places in the official list. */
const strikingOnes: Record<number, Partial<Announcement>> = {
  0: { tags: ['new', 'important'] },
  1: { tags: ['important'], thumbnail: undefined },
  2: {
    tags: ['new', 'beta'],
    isDeleted: true,
    title: { en: 'An offer that has gone', ko: '종료된 안내' },
  },
  3: { tags: undefined, thumbnail: undefined, author: undefined },
  4: {
    title: {
      en: longTitle('A long story: ', 'of markets, of people and of what they told each other, '),
      ko: longTitle('긴 이야기: ', '시장과 사람들, 그리고 그들이 나눈 이야기들이 계속됩니다. '),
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
    return { ...event, title: { en: `Event: ${event.title.en}`, ko: `이벤트: ${event.title.ko}` } }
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
