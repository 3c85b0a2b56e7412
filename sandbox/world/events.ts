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
      en: `Traders on Quillorn have followed each other a million times. Thank you for sharing your trades, good and bad!

Do you follow nobody yet? These are good places to start:

- **Leaderboard > HOT** shows who does best right now.
- **Timeline** shows what traders write about their trades.
- **Leaderboard > League** shows who leads in each league.

Following costs nothing. How your traders are doing, you see at a glance under **Leaderboard > Mine+**.`,
      ko: `퀼론에서 트레이더들이 서로를 구독한 횟수가 100만 건을 넘었습니다. 좋은 거래도 아쉬운 거래도 함께 나눠 주셔서 감사합니다!

아직 구독한 트레이더가 없다면 여기에서 찾아보세요.

- **리더보드 > HOT**: 지금 수익률이 가장 높은 트레이더
- **타임라인**: 트레이더들이 직접 쓰는 거래 이야기
- **리더보드 > 리그**: 리그별 상위 트레이더

구독은 무료이며, 구독한 트레이더의 성적은 **리더보드 > 마이보드**에서 한눈에 볼 수 있습니다.`,
    },
    colours: [' '],
  },
  {
    id: 'fees',
    en: '20% off trading fees',
    ko: '거래 수수료 20% 할인',
    start: -1,
    end: 6,
    url: 'event/fees',
    text: {
      en: `For one week, exchange accounts opened through Quillorn pay 20% less in trading fees.

- **Who gets it:** everybody whose exchange account was opened through a link in the Quillorn app.
- **What to do:** nothing. The discount is applied automatically to every trade, spot and futures.
- **No such account yet?** In the app, open **Account > Exchanges > Connect an exchange**, choose an exchange and open an account from there. The discount begins with your first trade.`,
      ko: `일주일 동안 퀼론을 통해 개설한 거래소 계정의 거래 수수료가 20% 할인됩니다.

- **대상:** 퀼론 앱의 링크로 거래소 계정을 개설한 모든 회원
- **참여 방법:** 따로 신청하지 않아도 됩니다. 현물과 선물을 거래할 때마다 자동으로 할인됩니다.
- **아직 계정이 없다면:** 앱의 **내 계정 > 거래소 > 거래소 연결하기**에서 거래소를 선택해 계정을 개설해 주세요. 첫 거래부터 할인됩니다.`,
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
      en: `Ten questions, from funding rates to halvings. Answer all of them correctly and get 500 LP.

- **Who can take part:** everybody with a Quillorn account.
- **How:** the questions appear on this page on the first day. You can answer once, and take as long as you like until the last day.
- **Your points:** they are added to your LP within three days after the quiz.`,
      ko: `펀딩비부터 반감기까지 열 문제를 모두 맞히면 500 LP를 드립니다.

- **대상:** 퀼론 회원 누구나
- **참여 방법:** 시작일에 이 페이지에서 문제가 공개됩니다. 답은 한 번만 제출할 수 있으며, 마지막 날까지 천천히 풀어도 됩니다.
- **포인트 지급:** 퀴즈가 끝난 후 3일 이내에 지급됩니다.`,
    },
    isOnAccountPage: false,
  },
  {
    id: 'undated',
    en: 'Ask us anything',
    ko: '무엇이든 물어보세요',
    url: 'event/questions',
    text: {
      en: `For one evening, the people who build Quillorn answer your questions: about Copy Trading, leagues, fees, or what we are working on.

You can [send us your question](/help/en#contact) today. We begin with those that are asked most, and publish all answers in the app under **Announcements**.

We will announce the date here.`,
      ko: `퀼론을 만드는 사람들이 카피 트레이딩, 리그, 수수료, 앞으로의 계획까지 궁금한 점에 직접 답합니다.

[질문은 지금부터 보낼 수 있습니다.](/help/ko#contact) 많이 주신 질문부터 답하고, 모든 답변은 앱의 **공지사항**에 공개합니다.

일정은 이 페이지에서 안내합니다.`,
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
