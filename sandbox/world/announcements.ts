import type { LanguageCode } from '../../src/i18n/languages'
import { mediaStories } from './mediaStories'
import { maintenance } from './texts/maintenance'
import { daysAgo, daySeconds, part, type Random, type World } from './world'

type Text = Record<LanguageCode, string>

export type Announcement = {
  id: string
  title: Text
  content: Text
  categories: string[]
  tags?: string[]
  author?: Text
  thumbnail?: string
  createdAt: number
  /** The list is in this order, the largest first; pages begin behind it. */
  importantAt: number
  isDeleted?: boolean
}

const service: Text = { en: 'Quillorn', ko: '퀼론' }

const subjects: [Text, Text][] = [
  [
    { en: 'Price alerts now cover 2,000 pairs', ko: '가격 알림, 이제 2,000개 페어 지원' },
    {
      en: 'You can now set a **price alert** for every pair on your connected exchanges.\n\n## How it works\n\n1. Choose a pair\n2. Set a price\n3. Sleep well\n\nSee the [price list](qor://x?link=market) for all pairs.',
      ko: '오늘부터 연결된 거래소의 모든 페어에 **가격 알림**을 설정할 수 있습니다.\n\n## 사용 방법\n\n1. 페어 선택\n2. 가격 설정\n3. 알림 기다리기\n\n전체 페어는 [시세 목록](qor://x?link=market)에서 확인하세요.',
    },
  ],
  [{ en: 'Scheduled maintenance on Sunday', ko: '월요일 새벽 서버 점검 안내' }, maintenance],
  [
    { en: 'Copy trading fees explained', ko: '카피 트레이딩 수수료 쉽게 알아보기' },
    {
      en: '| Result | Fee |\n| --- | --- |\n| Profit | up to 30% of it |\n| No profit | none |\n\n> A week without profit costs you nothing.',
      ko: '| 결과 | 수수료 |\n| --- | --- |\n| 수익 | 수익의 최대 30% |\n| 손실 | 없음 |\n\n> 수익이 없는 주에는 비용이 없습니다.',
    },
  ],
  [
    { en: 'How we calculate profit', ko: '수익률 계산 방식' },
    {
      en: 'Deposits and withdrawals never count as a gain or a loss.\n![A month with two deposits {align: left}](/images/posts/profit-800x500.svg)\n[![Each exchange counts separately](/images/posts/exchanges-800x500.svg)](https://help.quillorn.example)\n\n| Before | After |\n| --- | --- |\n| ![Gain](/images/posts/loss-600x400.svg) | ![Loss](/images/posts/gain-600x400.svg) |',
      ko: '입금과 출금은 수익이나 손실로 계산되지 않습니다.\n![입금이 두 번 있었던 한 달 {align: left}](/images/posts/profit-800x500.svg)\n[![거래소마다 따로 계산됩니다](/images/posts/exchanges-800x500.svg)](https://help.quillorn.example)\n\n| 이전 | 이후 |\n| --- | --- |\n| ![수익](/images/posts/loss-600x400.svg) | ![손실](/images/posts/gain-600x400.svg) |',
    },
  ],
  [
    { en: 'Copy leaders now show their risk level', ko: '카피 리더의 위험도가 표시됩니다' },
    {
      en: 'Each Leader’s page now shows a **risk level**: low, moderate or high. It is based on how long they have been leading and on their volatility.\n\nThe lower the level, the longer the Leader has been trading steadily. It says nothing about future profits, and you can lose money at any level. So please look at the largest loss in the past as well.',
      ko: '이제 리더 페이지에서 **위험도**를 확인할 수 있습니다. 리더로 활동한 기간과 변동성을 바탕으로 낮음, 보통, 높음의 세 단계로 나뉩니다.\n\n위험도가 낮을수록 오랫동안 안정적으로 거래한 리더입니다. 다만 앞으로의 수익을 보장하지 않으며 위험도가 낮아도 손실이 날 수 있습니다. 과거의 최대 손실도 함께 확인해 주세요.',
    },
  ],
  [
    { en: 'PRO IPs: please add the new addresses', ko: 'PRO IP: 새로운 주소를 등록해 주세요' },
    {
      en: 'The old addresses will keep working for another 30 days. You can find the new ones under **Account > Exchanges**.',
      ko: '기존 주소는 앞으로 30일 동안 사용할 수 있습니다. 새로운 주소는 **내 계정 > 거래소**에서 확인하세요.',
    },
  ],
  [
    { en: 'BloFin is now supported', ko: 'BloFin 거래소 연결 지원' },
    {
      en: 'You can now use your portfolio, the rankings and copy trading with BloFin.\n\n1. Open **Account > Exchanges > Connect an exchange**\n2. Choose BloFin and follow the guide\n3. Your balance shows a few moments later\n\nYour results count from the day on which you connect.',
      ko: '오늘부터 BloFin에서 포트폴리오, 랭킹, 카피 트레이딩을 이용할 수 있습니다.\n\n1. **내 계정 > 거래소 > 거래소 연결하기**로 이동\n2. BloFin을 선택하고 안내에 따라 연결\n3. 잠시 후 자산 확인\n\n수익률은 연결한 날부터 집계됩니다.',
    },
  ],
  [
    { en: 'Beware of fake support accounts', ko: '고객센터 사칭에 주의하세요' },
    {
      en: 'In recent days, some of you have received messages from people who pretend to be our support team. They copy our logo and offer help with a “blocked” account.\n\nWe will never ask you for a password, a code or a secret key, and we never message you first.\n\n- Don’t reply, and don’t open any links.\n- Block the sender and report the message.\n- If you have already sent a key, delete it at your exchange right away.',
      ko: '최근 퀼론 고객센터를 사칭하는 메시지가 늘고 있습니다. 로고까지 그대로 베껴 ‘계정이 정지되었다’며 도와주겠다고 접근합니다.\n\n퀼론은 비밀번호, 인증 코드, 시크릿 키를 절대 묻지 않으며 메신저로 먼저 연락하지 않습니다.\n\n- 답장하거나 링크를 열지 마세요.\n- 보낸 사람을 차단하고 신고해 주세요.\n- 이미 API 키를 알려 주었다면 거래소에서 바로 삭제해 주세요.',
    },
  ],
]

const connected = 'Bitget BingX MEXC KuCoin Gate.io BitMEX Bithumb Korbit Coinone Coinbase'.split(
  ' ',
)

/** What is announced again and again, each time of something else; the newest first. */
function serialSubject(index: number): [title: Text, content: Text] {
  const round = Math.floor(index / 4)
  const exchange = connected[round]!
  const series: [Text, Text][] = [
    [
      { en: `${100 - round * 10},000 traders: thank you!`, ko: `회원 ${10 - round}만 명 돌파!` },
      {
        en: 'Thank you for being part of Quillorn. We read every message you send us, and many of our new features started as your ideas.',
        ko: '함께해 주신 모든 분께 감사드립니다. 보내 주신 의견은 빠짐없이 읽고 서비스에 반영하고 있습니다.',
      },
    ],
    [
      {
        en: `Your questions answered, part ${12 - round}`,
        ko: `자주 묻는 질문 모음 ${12 - round}편`,
      },
      {
        en: '**How are invoices calculated?**\nEvery 7 days, up to 30% of the profit above your previous high. Without a profit, there is nothing to pay.\n\n**Why is my copied trade smaller than the Leader’s?**\nTrades are copied in proportion to your own balance.\n\n**Where can I change the currency?**\nIn the **Account** tab, under **Currency**.',
        ko: '**청구서는 어떻게 계산되나요?**\n7일마다 이전 최고 수익을 넘은 금액의 최대 30%가 청구됩니다. 수익이 없으면 내실 금액도 없습니다.\n\n**카피한 거래의 수량은 왜 리더와 다른가요?**\n내 자산 비율에 맞춰 거래하기 때문입니다.\n\n**표시 통화는 어디서 바꾸나요?**\n**내 계정** 탭의 **통화**에서 바꿀 수 있습니다.',
      },
    ],
    [
      {
        en: `${exchange} balances are up to date again`,
        ko: `${exchange} 자산 반영 지연 복구 안내`,
      },
      {
        en: `Balances on ${exchange} were updated up to an hour late this morning. No results were lost.`,
        ko: `오늘 오전 ${exchange} 거래소의 자산이 최대 1시간 늦게 반영되었습니다. 현재는 정상적으로 반영되고 있으며 누락된 기록은 없습니다.`,
      },
    ],
    [
      { en: `${exchange} is now supported`, ko: `${exchange} 거래소 연결 지원` },
      {
        en: `You can now connect ${exchange} to your portfolio and take part in the rankings.`,
        ko: `오늘부터 ${exchange} 거래소의 자산도 포트폴리오와 랭킹에서 확인할 수 있습니다.`,
      },
    ],
  ]
  return series[index % series.length]!
}

const events: [Text, Text][] = [
  [
    { en: 'Quillorn Grand Prix: $50,000 for the best', ko: '퀼론 그랑프리: 총상금 5만 달러' },
    {
      en: 'Anyone with a connected exchange can take part.\n\n1. Open **Leaderboard > League**\n2. Join with one tap\n3. Trade as usual\n\nPrizes are paid within three days after the league ends.',
      ko: '거래소를 연결한 회원이라면 누구나 참가할 수 있습니다.\n\n1. **리더보드 > 리그**로 이동\n2. 참가하기 버튼 누르기\n3. 평소처럼 거래하기\n\n상금은 리그가 끝난 후 3일 이내에 지급됩니다.',
    },
  ],
  [
    { en: '20% off trading fees for a week', ko: '일주일간 거래 수수료 20% 할인' },
    {
      en: 'Exchange accounts opened through Quillorn pay 20% less in trading fees for a week.',
      ko: '퀼론을 통해 개설한 거래소 계정이라면 일주일 동안 거래 수수료를 20% 할인받을 수 있습니다.',
    },
  ],
  [
    { en: 'Bithumb Masters: a league of its own', ko: 'Bithumb 마스터즈: Bithumb 전용 리그' },
    {
      en: 'A league for Bithumb accounts only. All you need is a connected key. There is no minimum balance.',
      ko: 'Bithumb 계정만 참가할 수 있는 리그입니다. API 키를 연결하면 자산 규모와 관계없이 참가할 수 있습니다.',
    },
  ],
  [
    {
      en: 'Night Owls: a league for late traders',
      ko: '밤에 거래하는 트레이더를 위한 올빼미 리그',
    },
    {
      en: 'A two-week league for those who trade while others sleep. Join before it starts.',
      ko: '남들이 잠든 시간에 거래하는 분들을 위한 2주간의 리그입니다. 시작 전까지 참가할 수 있습니다.',
    },
  ],
  [
    { en: 'Market quiz: ten questions, 500 points', ko: '마켓 퀴즈: 10문제 풀고 500포인트 받기' },
    {
      en: 'From funding rates to halvings: answer all ten questions correctly and get 500 points.',
      ko: '펀딩비부터 반감기까지, 10문제를 모두 맞히면 500포인트를 드립니다.',
    },
  ],
  [
    { en: 'Quillorn Cup 29: the winners', ko: '제29회 퀼론컵 수상자 발표' },
    {
      en: 'Congratulations to all our winners! The prizes are on their way to your wallets.',
      ko: '수상하신 모든 분께 축하드립니다! 상금은 순서대로 지갑에 지급됩니다.',
    },
  ],
  [
    { en: 'One million followers: thank you!', ko: '누적 구독 100만 건, 감사합니다!' },
    {
      en: 'Traders on Quillorn follow each other a million times by now.',
      ko: '퀼론에서 트레이더들이 서로를 구독한 횟수가 100만 건을 넘었습니다.',
    },
  ],
  [
    { en: 'Invite a friend and earn points together', ko: '친구를 초대하고 함께 포인트 받기' },
    {
      en: 'Share your referral code. Once your friend connects an exchange, you both get points.',
      ko: '친구에게 추천인 코드를 공유하세요. 친구가 거래소를 연결하면 두 분 모두에게 포인트를 드립니다.',
    },
  ],
  [
    { en: 'Write your first post, get double points', ko: '첫 글을 쓰면 포인트 두 배' },
    {
      en: 'Tell us about your best trade, or your worst. Your first post earns double points.',
      ko: '가장 좋았던 매매도, 아쉬웠던 매매도 좋습니다. 타임라인에 첫 글을 쓰면 포인트를 두 배로 드립니다.',
    },
  ],
  [
    { en: 'Connect a second exchange and win', ko: '두 번째 거래소를 연결하고 경품 받기' },
    {
      en: 'Connect one more exchange this month for a chance to win one of ten hardware wallets.',
      ko: '이번 달에 거래소를 하나 더 연결한 분 중 추첨을 통해 10분께 하드웨어 지갑을 드립니다.',
    },
  ],
]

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
      en: 'What changes for exchange keys next month: new addresses for PRO IPs, a shorter wait after every change, a list of the permissions a key is still missing, and an email two weeks before any key expires',
      ko: '다음 달부터 거래소 API 키가 이렇게 달라집니다: 새로운 PRO IP 주소, 변경 후 더 짧아진 대기 시간, 키에 부족한 권한을 보여 주는 목록, 그리고 만료 2주 전 이메일 안내',
    },
  },
  5: { categories: ['announcement', 'others'], tags: [] },
}

const koreanTime = 9 * 3600

/** About so many days ago, between 10 and 18 o'clock in Korea. */
function workingTime(world: World, random: Random, about: number) {
  const days = Math.floor(about + random.between(0, 2))
  const today = Math.floor((daysAgo(world, 0) + koreanTime) / daySeconds)
  const midnight = (today - days) * daySeconds - koreanTime
  return midnight + random.whole(10 * 3600, 18 * 3600 - 1)
}

/** What the service has announced: 45 official posts, 10 events, and what the media tell. */
export const announcements = part('announcements', (world, random): Announcement[] => {
  const one = (place: number, first: number, category: string, days: number) => {
    const createdAt = workingTime(world, random, days)
    return {
      id: String(first - place),
      categories: [category],
      author: service,
      thumbnail:
        place % 3 === 0 ? `${world.origin}/images/news/${category}-${place}.svg` : undefined,
      createdAt,
      importantAt: createdAt,
    }
  }
  const official = Array.from({ length: 45 }, (_, place): Announcement => {
    const [title, content] = subjects[place] ?? serialSubject(place - subjects.length)
    return {
      ...one(place, 45, 'announcement', 1 + place * 3.3),
      title,
      content: withPictures(content, world.origin),
      ...strikingOnes[place],
    }
  })
  const ofEvents = events.map(([title, content], place): Announcement => ({
    ...one(place, 110, 'event', 2 + place * 3.3),
    title,
    content,
  }))
  const media = mediaStories.map(({ by, title, content }, place): Announcement => ({
    ...one(place, 210, 'media', 4 + place * 5.7),
    title,
    content,
    author: by,
    thumbnail: `${world.origin}/images/news/media-${place}.svg`,
  }))
  return [...official, ...ofEvents, ...media].toSorted((a, b) => b.importantAt - a.importantAt)
})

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
    user: author && { name: author[language] },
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
