import type { LanguageCode } from '../../src/i18n/languages'
import { dateText, daysAgo, type World } from './world'

type Event = {
  id: string
  en: string
  ko: string
  /** Days from now; without them, the dates can't be read. */
  start?: number
  end?: number
  /** A page of the web site, or an address of the app. */
  url?: string
  /** What that page says. */
  text?: Record<LanguageCode, string>
  colours?: string[]
  isOnAccountPage?: boolean
}

const events: Event[] = [
  {
    id: 'grand-prix',
    en: 'Quillorn Grand Prix',
    ko: '퀼론 그랑프리',
    start: -9,
    end: 21,
    url: 'league/grand-prix',
    colours: ['#0b3b5a', '#0aaf82'],
  },
  {
    id: 'suggested',
    en: 'Find your traders',
    ko: '추천 트레이더',
    start: -30,
    end: 60,
    url: 'qor://x?link=navigate_screen&route=SuggestedTrader',
    colours: ['#2d2a6e'],
  },
  // On no colours that could be used.
  {
    id: 'thanks',
    en: 'One million followers',
    ko: '누적 구독 100만 건',
    start: -3,
    end: 4,
    url: 'event/thanks',
    text: {
      en: 'Traders on Quillorn have followed each other a million times. Thank you for sharing your trades, good and bad!',
      ko: '퀼론에서 트레이더들이 서로를 구독한 횟수가 100만 건을 넘었습니다. 좋은 거래도 아쉬운 거래도 함께 나눠 주셔서 감사합니다!',
    },
    colours: [' '],
  },
  {
    id: 'fees',
    en: 'Fee week',
    ko: '수수료 할인 주간',
    start: -1,
    end: 6,
    url: 'event/fees',
    text: {
      en: 'For one week, exchange accounts opened through Quillorn pay 20% less in trading fees. The discount is applied automatically to every trade.',
      ko: '일주일 동안 퀼론을 통해 개설한 거래소 계정의 거래 수수료가 20% 할인됩니다. 할인은 거래할 때마다 자동으로 적용됩니다.',
    },
    colours: ['#0a5c63', '#3c8f5a'],
  },
  {
    id: 'quiz',
    en: 'Market quiz',
    ko: '마켓 퀴즈',
    start: 2,
    end: 9,
    url: 'event/quiz',
    text: {
      en: 'Ten questions, from funding rates to halvings. Answer all of them correctly and get 500 points.',
      ko: '펀딩비부터 반감기까지 열 문제. 모두 맞히면 500포인트를 드립니다.',
    },
    isOnAccountPage: false,
  },
  {
    id: 'undated',
    en: 'Ask us anything',
    ko: '무엇이든 물어보세요',
    url: 'event/questions',
    text: {
      en: 'The Quillorn team answers your questions. We will announce the date here.',
      ko: '퀼론 팀이 궁금한 점에 직접 답합니다. 일정은 이 페이지에서 안내합니다.',
    },
    isOnAccountPage: false,
  },
]

export const eventRecords = (world: World, language: LanguageCode) =>
  events.map(({ id, url, isOnAccountPage = true, ...event }) => {
    const picture = (kind: string) => `${world.origin}/images/${kind}/${id}-${language}.svg`
    const date = (day?: number) => (day === undefined ? 'soon' : dateText(daysAgo(world, -day)))
    return {
      id,
      name: event[language],
      thumbnail: picture('events'),
      new_thumbnail: picture('event-cards'),
      url: url && (url.startsWith('qor:') ? url : `${world.origin}/web/${language}/${url}`),
      start_at: date(event.start),
      end_at: date(event.end),
      show_on_account_page: isOnAccountPage,
      background_color: event.colours,
    }
  })

/** An event with a page of its own on the web site, by its address there. */
export const eventAt = (address: string) => events.find(({ url }) => url === address)

/** What the picture of an event shows, and the event's own colours. */
export function eventPicture(id: string, language: LanguageCode) {
  const event = events.find(event => event.id === id)
  if (!event) return undefined
  const colours = (event.colours ?? []).filter(colour => colour.trim() !== '')
  return { title: event[language], colours }
}
