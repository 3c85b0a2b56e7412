import type { LanguageCode } from '../../src/i18n/languages'
import { daysAgo, part, type World } from './world'

type Text = Record<LanguageCode, string>

type HubPost = {
  id: string
  title?: Text
  content: Text
  owner?: Text
  /** Its article on the web site, unless told. */
  link?: string
  thumbnail?: string
  type: string
  createdAt: number
  priority?: number
}

type Story = { title: Text; content: Text }

const story = (en: [title: string, content: string], ko: [title: string, content: string]) => ({
  title: { en: en[0], ko: ko[0] },
  content: { en: en[1], ko: ko[1] },
})

/** They hold on any day: the newest is always minutes old. */
const stories: Story[] = [
  story(
    [
      'Bitcoin holds its ground as traders wait',
      'Volumes stayed below the average of the last thirty days. Most traders wait for a clear break of the range before they add to their positions.',
    ],
    [
      '비트코인 보합세, 관망하는 트레이더들',
      '거래량이 최근 30일 평균을 밑돌았습니다. 대부분의 트레이더는 박스권을 확실히 벗어날 때까지 추가 진입을 미루고 있습니다.',
    ],
  ),
  story(
    [
      'Fees on the main chain fall to a yearly low',
      'A transfer now costs less than a tenth of what it did at the peak. Wallets use the calm to merge their small amounts.',
    ],
    [
      '비트코인 네트워크 수수료, 연중 최저',
      '송금 비용이 고점 대비 10분의 1 아래로 떨어졌습니다. 이 틈에 흩어진 소액을 한데 모으는 지갑도 늘고 있습니다.',
    ],
  ),
  story(
    [
      'Three funds ask for permission to hold ether',
      'The applications were filed within one week. An answer may take up to eight months.',
    ],
    [
      '자산운용사 3곳, 이더리움 보유 승인 신청',
      '신청은 일주일 사이에 잇따라 접수됐습니다. 결과가 나오기까지 최대 8개월이 걸릴 수 있습니다.',
    ],
  ),
  story(
    [
      'A market maker explains how a thin order book moves prices',
      'When few orders wait, a single large one reaches far. The firm now spreads its own over several exchanges.',
    ],
    [
      '마켓메이커가 말하는 얇은 호가창의 위험',
      '대기 주문이 적으면 큰 주문 하나에도 가격이 크게 움직입니다. 이 회사는 이제 주문을 여러 거래소에 나누어 냅니다.',
    ],
  ),
  story(
    [
      'Stable coins: who holds the reserves?',
      'Most of the money lies in short government bonds, a look at the reports shows. Two issuers still don’t name their banks.',
    ],
    [
      '스테이블코인 준비금, 누가 보유하나',
      '공시에 따르면 준비금의 대부분은 단기 국채에 들어 있습니다. 발행사 두 곳은 아직 거래 은행을 밝히지 않았습니다.',
    ],
  ),
  story(
    [
      'Miners sell less than a month ago',
      'Their wallets have grown for the third week in a row. Lower energy prices give them time.',
    ],
    [
      '비트코인 채굴자 매도 물량, 한 달 새 감소',
      '채굴자 지갑의 보유량이 3주 연속 늘었습니다. 전기 요금이 내려 급하게 팔 이유가 줄었습니다.',
    ],
  ),
  story(
    [
      'Regulators of five countries meet to talk about how exchanges keep the money of their customers',
      'They want customers’ coins to be kept apart from the exchange’s own. A common draft is to follow within the year.',
    ],
    [
      '5개국 규제 당국, 거래소의 고객 자산 보관 방식을 논의하기 위해 회동',
      '고객 자산과 거래소 자산을 분리해 보관하도록 하는 방안이 핵심입니다. 1년 안에 공동 초안이 나올 예정입니다.',
    ],
  ),
  story(
    [
      'Options traders pay up for protection',
      'Contracts that gain when prices fall cost more than those that gain when they rise. The gap is the widest in two months.',
    ],
    [
      '옵션 시장, 하락에 대비하는 수요 증가',
      '풋옵션 가격이 콜옵션을 웃돌고 있습니다. 가격 차이는 두 달 만에 가장 크게 벌어졌습니다.',
    ],
  ),
  story(
    [
      'Solana processes a record number of transactions',
      'Payments in stable coins made up the largest part. The network ran without an interruption.',
    ],
    [
      '솔라나, 일일 거래 건수 사상 최대',
      '스테이블코인 결제가 가장 큰 비중을 차지했습니다. 네트워크는 중단 없이 운영됐습니다.',
    ],
  ),
  story(
    [
      'A pension fund doubles its share of bitcoin to 2%',
      'The fund speaks of a position for ten years and more. It buys in equal parts over several months.',
    ],
    [
      '해외 연기금, 비트코인 비중 2%로 두 배 확대',
      '10년 이상을 내다본 투자라고 설명했습니다. 매수는 몇 달에 걸쳐 나누어 진행합니다.',
    ],
  ),
  story(
    [
      'Ether staking passes a third of the supply',
      'The reward has fallen with it, to just under three percent a year. New validators wait for about nine days.',
    ],
    [
      '이더리움 스테이킹, 전체 공급량의 3분의 1 돌파',
      '참여가 늘면서 연 보상률은 3% 아래로 내려갔습니다. 신규 검증인은 약 9일을 기다려야 합니다.',
    ],
  ),
  story(
    [
      'Bridge refunds users after a loss of $9 million',
      'Everybody got back the full amount, the operators say. The fault in the contract has been closed.',
    ],
    [
      '브리지 서비스, 900만 달러 피해 전액 보상',
      '운영사는 모든 이용자에게 전액을 돌려주었다고 밝혔습니다. 문제가 된 컨트랙트의 결함은 수정됐습니다.',
    ],
  ),
  story(
    [
      'Korean exchanges see their busiest week in months',
      'Small coins drew most of the trades. The premium over foreign prices stayed below two percent.',
    ],
    [
      '국내 거래소 거래량, 몇 달 만에 최대',
      '거래는 알트코인에 집중됐습니다. 김치 프리미엄은 2% 아래에 머물렀습니다.',
    ],
  ),
  story(
    [
      'Why funding rates turn negative overnight',
      'When more traders bet on falling prices, they pay those on the other side. It often ends as fast as it began.',
    ],
    [
      '밤사이 펀딩비가 음수로 돌아서는 이유',
      '하락에 거는 트레이더가 많아지면 숏 포지션이 롱 포지션에 비용을 냅니다. 이런 상황은 시작만큼 빨리 끝나는 경우가 많습니다.',
    ],
  ),
  story(
    [
      'Long-term holders have stopped selling, data shows',
      'Coins that haven’t moved for half a year make up more of the supply again. Earlier this was a sign of patience, not of haste.',
    ],
    [
      '비트코인 장기 보유자, 매도 멈췄다',
      '반년 이상 움직이지 않은 물량의 비중이 다시 늘었습니다. 과거에도 장기 보유자가 버티는 구간에서 나타난 흐름입니다.',
    ],
  ),
  story(
    [
      'The next big upgrade has a date',
      'The developers of Ethereum agreed on it in their weekly call. Users don’t have to do anything.',
    ],
    [
      '이더리움, 다음 업그레이드 일정 확정',
      '개발자들이 주간 회의에서 일정에 합의했습니다. 일반 이용자가 따로 할 일은 없습니다.',
    ],
  ),
  story(
    [
      'Why gold and bitcoin often rise when the dollar slips',
      'Both are priced in dollars, and neither can be printed. The link is loose, though, and breaks for months at a time.',
    ],
    [
      '달러 약세에 금과 비트코인이 함께 오르는 이유',
      '둘 다 달러로 거래되고 마음대로 찍어낼 수 없습니다. 다만 상관관계는 느슨해서 몇 달씩 깨지기도 합니다.',
    ],
  ),
  story(
    [
      'Two exchanges list their first tokenised shares',
      'They can be traded at any hour, but carry no vote. For now they are open to customers in a few countries.',
    ],
    [
      '거래소 두 곳, 토큰화 주식 첫 상장',
      '24시간 거래할 수 있지만 의결권은 없습니다. 당분간 일부 국가의 고객만 이용할 수 있습니다.',
    ],
  ),
  story(
    [
      'What the futures curve says about the coming months',
      'Later contracts cost a little more than the coin itself. That is the usual picture of a calm market.',
    ],
    [
      '선물 시장으로 보는 앞으로의 몇 달',
      '만기가 먼 계약일수록 현물보다 조금 비쌉니다. 안정된 시장에서 흔히 볼 수 있는 모습입니다.',
    ],
  ),
]

const sources = [
  { type: 'twitter', owner: { en: 'chainwatch', ko: 'chainwatch' } },
  { type: 'youtube', owner: { en: 'Morning Markets', ko: '모닝마켓' } },
  { type: 'article', owner: { en: 'The Ledger', ko: '코인경제' } },
]

const nightStories: Story[] = [
  story(
    [
      'Asia starts the day with a quiet bid for bitcoin',
      'The first trades in Seoul and Tokyo were small. Derivatives hardly moved.',
    ],
    [
      '아시아 시장, 비트코인 소폭 매수세로 출발',
      '서울과 도쿄의 첫 거래는 소액 위주였습니다. 파생상품 시장은 거의 움직이지 않았습니다.',
    ],
  ),
  story(
    [
      'Coins end the day mixed',
      'Some of the large ones rose, others gave back a little. Nobody saw a reason to hurry.',
    ],
    [
      '코인 시장, 혼조세로 하루 마감',
      '일부 주요 코인은 올랐고 일부는 소폭 내렸습니다. 서두르는 움직임은 보이지 않았습니다.',
    ],
  ),
]

/** Just before and after the last midnight of this machine: two days, and minutes between them. */
function aroundMidnight() {
  const midnight = new Date().setHours(0, 0, 0, 0) / 1000
  return [midnight + 60, midnight - 60] as const
}

/** `first` is the newest headline: two feeds that begin with the same one would look like one. */
function feed(world: World, kind: string, first: number): HubPost[] {
  const [after, before] = aroundMidnight()
  const picture = (id: string) => `${world.origin}/images/news/${id}.svg`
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
      ...stories[(first + place) % stories.length]!,
      owner,
      thumbnail: picture(`${kind}-${place + 1}`),
      type,
      createdAt,
      priority: createdAt,
      ...strikingOnes[place],
    }
  })
  const nightly = [after, before].map((time, index): HubPost => {
    const id = `${kind}-night-${index}`
    const own = { id, thumbnail: picture(id), createdAt: time, priority: time }
    return { ...posts[5]!, ...nightStories[index]!, ...own }
  })
  return [...posts, ...nightly].toSorted((a, b) => b.createdAt - a.createdAt)
}

/** What the service has gathered from elsewhere, three pages of each, the newest first. */
export const hubPosts = part('hub posts', world => ({
  trending: feed(world, 'trending', 0),
  live: feed(world, 'live', 8),
}))

export const hubPostRecord = ({ origin }: World, post: HubPost, language: LanguageCode) => ({
  id: post.id,
  title: post.title?.[language] ?? '',
  content: post.content[language],
  owner: { name: post.owner?.[language] ?? '' },
  link: post.link ?? `${origin}/web/${language}/news/${post.id}`,
  thumbnail: post.thumbnail,
  type: post.type,
  created_at: post.createdAt,
  priority: post.priority,
})
