import type { LanguageCode } from '../../../src/i18n/languages'

type Text = Record<LanguageCode, string>

type Story = { title: Text; content: Text }

const story = (en: [title: string, content: string], ko: [title: string, content: string]) => ({
  title: { en: en[0], ko: ko[0] },
  content: { en: en[1], ko: ko[1] },
})

/** What each feed tells: headlines that hold on any day, and those from after and before midnight. */
export const newsStories: Record<'trending' | 'live', { byDay: Story[]; atMidnight: Story[] }> = {
  trending: {
    byDay: [
      story(
        [
          'Bitcoin climbs as buyers return',
          'Spot volume has risen above its 30-day average. Traders are watching whether the top of the range gives way.',
        ],
        [
          '비트코인 상승세, 돌아온 매수세',
          '현물 거래량이 최근 30일 평균을 웃돌았습니다. 시장은 박스권 상단을 돌파할지 주목하고 있습니다.',
        ],
      ),
      story(
        [
          'Bitcoin network fees fall to a one-year low',
          'A transfer now costs less than a tenth of what it did at the peak. Many wallets are using the lull to consolidate small balances.',
        ],
        [
          '비트코인 네트워크 수수료, 연중 최저',
          '송금 비용이 고점 대비 10분의 1 아래로 떨어졌습니다. 이 틈에 흩어진 소액을 한데 모으는 지갑도 늘고 있습니다.',
        ],
      ),
      story(
        [
          'Three asset managers file for ether funds',
          'The applications were filed within a week of each other. A decision could take up to eight months.',
        ],
        [
          '자산운용사 3곳, 이더리움 보유 승인 신청',
          '신청은 일주일 사이에 잇따라 접수됐습니다. 결과가 나오기까지 최대 8개월이 걸릴 수 있습니다.',
        ],
      ),
      story(
        [
          'A market maker on how thin order books move prices',
          'When few orders are resting, one large trade can go a long way. The firm now spreads its quotes across several exchanges.',
        ],
        [
          '마켓메이커가 말하는 얇은 호가창의 위험',
          '대기 주문이 적으면 큰 주문 하나에도 가격이 크게 움직입니다. 이 회사는 이제 주문을 여러 거래소에 나누어 냅니다.',
        ],
      ),
      story(
        [
          'Stablecoins: who holds the reserves?',
          'Most of the money sits in short-term government bonds, the latest reports show. Two issuers still won’t name their banks.',
        ],
        [
          '스테이블코인 준비금, 누가 보유하나',
          '공시에 따르면 준비금의 대부분은 단기 국채에 들어 있습니다. 발행사 두 곳은 아직 거래 은행을 밝히지 않았습니다.',
        ],
      ),
      story(
        [
          'Bitcoin miners are selling less than a month ago',
          'Their holdings have grown for a third straight week. Cheaper power has eased the pressure to sell.',
        ],
        [
          '비트코인 채굴자 매도 물량, 한 달 새 감소',
          '채굴자 지갑의 보유량이 3주 연속 늘었습니다. 전기 요금이 내려 급하게 팔 이유가 줄었습니다.',
        ],
      ),
      story(
        [
          'Regulators from five countries meet to discuss how exchanges should safeguard their customers’ money',
          'They want customer assets kept separate from the exchange’s own. A joint draft is expected within the year.',
        ],
        [
          '5개국 규제 당국, 거래소의 고객 자산 보관 방식을 논의하기 위해 회동',
          '고객 자산과 거래소 자산을 분리해 보관하도록 하는 방안이 핵심입니다. 1년 안에 공동 초안이 나올 예정입니다.',
        ],
      ),
      story(
        [
          'Options traders pay up for protection',
          'Puts now cost more than calls. The gap is the widest in two months.',
        ],
        [
          '옵션 시장, 하락에 대비하는 수요 증가',
          '풋옵션 가격이 콜옵션을 웃돌고 있습니다. 가격 차이는 두 달 만에 가장 크게 벌어졌습니다.',
        ],
      ),
      story(
        [
          'Solana processes a record number of transactions',
          'Stablecoin payments made up the largest share. The network ran without interruption.',
        ],
        [
          '솔라나, 일일 거래 건수 사상 최대',
          '스테이블코인 결제가 가장 큰 비중을 차지했습니다. 네트워크는 중단 없이 운영됐습니다.',
        ],
      ),
      story(
        [
          'Pension fund doubles its bitcoin allocation to 2%',
          'The fund calls it a position for ten years or more. It is buying in equal parts over several months.',
        ],
        [
          '해외 연기금, 비트코인 비중 2%로 두 배 확대',
          '10년 이상을 내다본 투자라고 설명했습니다. 매수는 몇 달에 걸쳐 나누어 진행합니다.',
        ],
      ),
      story(
        [
          'Staked ether passes a third of total supply',
          'Rewards have slipped to just under 3% a year as a result. New validators are waiting about nine days.',
        ],
        [
          '이더리움 스테이킹, 전체 공급량의 3분의 1 돌파',
          '참여가 늘면서 연 보상률은 3% 아래로 내려갔습니다. 신규 검증인은 약 9일을 기다려야 합니다.',
        ],
      ),
      story(
        [
          'Bridge refunds users after $9 million exploit',
          'Everyone has been repaid in full, the operators say. The flaw in the contract has been fixed.',
        ],
        [
          '브리지 서비스, 900만 달러 피해 전액 보상',
          '운영사는 모든 이용자에게 전액을 돌려주었다고 밝혔습니다. 문제가 된 컨트랙트의 결함은 수정됐습니다.',
        ],
      ),
      story(
        [
          'Korean exchanges see their busiest week in months',
          'Altcoins drew most of the trading. The kimchi premium stayed below 2%.',
        ],
        [
          '국내 거래소 거래량, 몇 달 만에 최대',
          '거래는 알트코인에 집중됐습니다. 김치 프리미엄은 2% 아래에 머물렀습니다.',
        ],
      ),
      story(
        [
          'Why funding rates turn negative overnight',
          'When more traders bet on falling prices, shorts pay longs. It often ends as quickly as it began.',
        ],
        [
          '밤사이 펀딩비가 음수로 돌아서는 이유',
          '하락에 거는 트레이더가 많아지면 숏 포지션이 롱 포지션에 비용을 냅니다. 이런 상황은 시작만큼 빨리 끝나는 경우가 많습니다.',
        ],
      ),
      story(
        [
          'Long-term holders have stopped selling, data shows',
          'Coins that haven’t moved in six months make up a growing share of supply again. In the past, that has been a sign of patience.',
        ],
        [
          '비트코인 장기 보유자, 매도 멈췄다',
          '반년 이상 움직이지 않은 물량의 비중이 다시 늘었습니다. 과거에도 장기 보유자가 버티는 구간에서 나타난 흐름입니다.',
        ],
      ),
      story(
        [
          'Ethereum’s next upgrade has a date',
          'Developers agreed on it in their weekly call. Users don’t need to do anything.',
        ],
        [
          '이더리움, 다음 업그레이드 일정 확정',
          '개발자들이 주간 회의에서 일정에 합의했습니다. 일반 이용자가 따로 할 일은 없습니다.',
        ],
      ),
      story(
        [
          'Why gold and bitcoin often rise when the dollar slips',
          'Both are priced in dollars, and neither can be printed. But the link is loose, and can break for months at a time.',
        ],
        [
          '달러 약세에 금과 비트코인이 함께 오르는 이유',
          '둘 다 달러로 거래되고 마음대로 찍어낼 수 없습니다. 다만 상관관계는 느슨해서 몇 달씩 깨지기도 합니다.',
        ],
      ),
      story(
        [
          'Two exchanges list their first tokenized stocks',
          'They trade around the clock but carry no voting rights. For now, they are open to customers in a handful of countries.',
        ],
        [
          '거래소 두 곳, 토큰화 주식 첫 상장',
          '24시간 거래할 수 있지만 의결권은 없습니다. 당분간 일부 국가의 고객만 이용할 수 있습니다.',
        ],
      ),
      story(
        [
          'What the futures curve says about the months ahead',
          'Longer-dated contracts cost slightly more than the coin itself, the usual picture in a calm market.',
        ],
        [
          '선물 시장으로 보는 앞으로의 몇 달',
          '만기가 먼 계약일수록 현물보다 조금 비쌉니다. 안정된 시장에서 흔히 볼 수 있는 모습입니다.',
        ],
      ),
    ],
    atMidnight: [
      story(
        [
          'Bitcoin edges higher in early Asian trading',
          'The first trades in Seoul and Tokyo were small, and derivatives barely moved.',
        ],
        [
          '아시아 시장, 비트코인 소폭 매수세로 출발',
          '서울과 도쿄의 첫 거래는 소액 위주였습니다. 파생상품 시장은 거의 움직이지 않았습니다.',
        ],
      ),
      story(
        [
          'Crypto ends the day mixed',
          'Some of the majors rose, others gave back a little. Nobody seemed to be in a hurry.',
        ],
        [
          '코인 시장, 혼조세로 하루 마감',
          '일부 주요 코인은 올랐고 일부는 소폭 내렸습니다. 서두르는 움직임은 보이지 않았습니다.',
        ],
      ),
    ],
  },
  live: {
    byDay: [
      story(
        [
          'Bitcoin dips and recovers within the hour',
          'A single large sell order knocked the price down by 1%. Buyers had absorbed all of it within the hour.',
        ],
        [
          '비트코인, 1시간 만에 낙폭 회복',
          '대량 매도 주문 하나에 가격이 1% 밀렸습니다. 이후 매수세가 들어오면서 하락분을 모두 되돌렸습니다.',
        ],
      ),
      story(
        [
          '4,000 bitcoin move after six dormant years',
          'They went to new addresses, not to an exchange. The owner is unknown.',
        ],
        [
          '6년간 잠자던 비트코인 4,000개 이동',
          '거래소가 아닌 새 지갑으로 옮겨졌습니다. 소유자는 확인되지 않았습니다.',
        ],
      ),
      story(
        [
          'Exchange reopens XRP withdrawals after an hour',
          'The exchange blamed a wallet update. Trading was not affected.',
        ],
        [
          'XRP 출금, 1시간 중단 후 재개',
          '거래소는 지갑 업데이트 때문이었다고 설명했습니다. 거래는 정상적으로 이루어졌습니다.',
        ],
      ),
      story(
        [
          'Bitcoin ETFs see inflows for a fifth trading day',
          'About half of the money went into a single fund. Ether ETFs saw small outflows.',
        ],
        [
          '비트코인 현물 ETF, 5거래일 연속 순유입',
          '유입액의 절반가량이 한 상품에 몰렸습니다. 이더리움 현물 ETF에서는 소폭 순유출이 나타났습니다.',
        ],
      ),
      story(
        [
          '$120 million in futures liquidated',
          'Two thirds were short positions. Most of them used more than 20x leverage.',
        ],
        [
          '선물 시장서 1억 2,000만 달러 강제 청산',
          '청산된 물량의 3분의 2가 숏 포지션이었습니다. 대부분 20배가 넘는 레버리지를 쓴 것으로 나타났습니다.',
        ],
      ),
      story(
        [
          'One in five adults has owned crypto, survey finds',
          'Most started with less than $1,000. Half still hold the first coin they bought.',
        ],
        [
          '성인 5명 중 1명 “코인 투자해 봤다”',
          '대부분 1,000달러 이하로 시작했다고 답했습니다. 절반은 처음 산 코인을 지금도 보유하고 있습니다.',
        ],
      ),
      story(
        [
          'Court orders failed exchange to return customers’ coins',
          'Payouts are due to begin within 90 days, with small claims first.',
        ],
        [
          '법원, 파산한 거래소에 고객 코인 반환 명령',
          '반환은 90일 안에 시작될 예정입니다. 소액 채권자가 먼저 돌려받습니다.',
        ],
      ),
      story(
        [
          'Dogecoin jumps 8%, then gives most of it back',
          'There was no obvious trigger. Volume was four times that of the day before.',
        ],
        [
          '도지코인, 8% 급등 후 상승분 대부분 반납',
          '뚜렷한 호재는 없었습니다. 거래량은 전날의 4배로 늘었습니다.',
        ],
      ),
      story(
        [
          'Fake wallet apps are after your recovery phrase',
          'Anyone who enters one loses everything in the wallet. Check the developer’s name before you install an app.',
        ],
        [
          '복구 문구 노리는 가짜 지갑 앱 주의보',
          '복구 문구를 입력하면 지갑 속 자산을 모두 잃게 됩니다. 설치하기 전에 개발사 이름을 꼭 확인해야 합니다.',
        ],
      ),
      story(
        [
          'Bitcoin mining difficulty rises 3%',
          'More machines have come online since the last adjustment. The next one is about two weeks away.',
        ],
        [
          '비트코인 채굴 난이도 3% 상승',
          '지난 조정 이후 가동 중인 채굴기가 늘었습니다. 다음 조정은 약 2주 뒤입니다.',
        ],
      ),
      story(
        [
          'Game studio shuts down its own token',
          'Players have three months to swap theirs for in-game credit. Too few people used it, the studio says.',
        ],
        [
          '게임사, 자체 토큰 서비스 종료',
          '보유한 토큰은 3개월 동안 게임 머니로 바꿀 수 있습니다. 회사는 이용자가 적었다고 이유를 밝혔습니다.',
        ],
      ),
      story(
        [
          'Airline starts accepting stablecoins',
          'The price is locked for 15 minutes. Refunds are paid in the same coin.',
        ],
        [
          '항공권도 스테이블코인으로 결제',
          '결제 금액은 15분 동안 고정됩니다. 환불도 같은 코인으로 받습니다.',
        ],
      ),
      story(
        [
          'Ether lags behind bitcoin for a third day',
          'It has lost 4% against bitcoin within a week. Most altcoins are lagging behind, too.',
        ],
        [
          '이더리움, 사흘째 비트코인보다 약세',
          '비트코인 대비 가격이 일주일 새 4% 내렸습니다. 다른 알트코인도 대부분 비트코인의 상승세를 따라가지 못하고 있습니다.',
        ],
      ),
      story(
        [
          'Lending protocol tightens rules for small-cap coins',
          'Loans are now capped at half the value of the collateral. Borrowers above the limit have two weeks to adjust.',
        ],
        [
          '디파이 대출 프로토콜, 소형 코인 담보 한도 축소',
          '앞으로는 담보 가치의 절반까지만 빌릴 수 있습니다. 한도를 넘은 기존 대출에는 2주의 유예 기간이 주어집니다.',
        ],
      ),
      story(
        [
          'Hacker returns $6 million for a bounty',
          'The developers had offered it just a day earlier. All users have their money back.',
        ],
        [
          '해커, 보상금 받고 600만 달러 반환',
          '개발팀이 보상금을 제안한 지 하루 만입니다. 이용자 자산은 모두 복구됐습니다.',
        ],
      ),
      story(
        [
          'University’s blockchain course fills up in a day',
          'Three hundred students got a place. From next term, the lectures can also be watched online.',
        ],
        [
          '대학 블록체인 강의, 하루 만에 수강 신청 마감',
          '정원 300명이 하루 만에 찼습니다. 다음 학기부터는 온라인으로도 들을 수 있습니다.',
        ],
      ),
      story(
        [
          'Exchange to delist four thinly traded coins',
          'Trading ends in two weeks, withdrawals in three months. Holders will be notified by email.',
        ],
        [
          '거래소, 코인 4종 거래지원 종료 예고',
          '거래는 2주 뒤에 종료되고 출금은 3개월 동안 가능합니다. 보유자에게는 이메일로 안내합니다.',
        ],
      ),
      story(
        [
          'Bank tests cross-border transfers on a blockchain',
          'The pilot runs between Korea and Singapore. What used to take up to two days now takes seconds.',
        ],
        [
          '시중은행, 블록체인 해외 송금 시범 운영',
          '한국과 싱가포르 사이에서 먼저 시작합니다. 최대 이틀 걸리던 송금이 몇 초 만에 끝납니다.',
        ],
      ),
      story(
        [
          'Payments blockchain back online after 40 minutes',
          'A faulty update had halted block production. No transfers were lost.',
        ],
        [
          '결제용 블록체인, 40분간 멈췄다 복구',
          '업데이트 오류로 블록 생성이 중단됐습니다. 유실된 거래는 없는 것으로 확인됐습니다.',
        ],
      ),
    ],
    atMidnight: [
      story(
        [
          'Bitcoin sellers step back as a new day begins',
          'Few sell orders are waiting near the current price. Traders describe a calm night.',
        ],
        [
          '비트코인, 매도세 잦아든 채 하루 시작',
          '현재가 부근의 매도 물량이 줄었습니다. 시장은 차분한 분위기입니다.',
        ],
      ),
      story(
        [
          'The day in numbers: volume down, prices steady',
          'Volume fell 10% from the day before. The ten largest coins moved by less than 2% on average.',
        ],
        [
          '[오늘의 코인] 거래량 줄고 가격은 안정',
          '전체 거래량이 전날보다 10% 줄었습니다. 시가총액 상위 10개 코인의 변동 폭은 평균 2%를 밑돌았습니다.',
        ],
      ),
    ],
  },
}
