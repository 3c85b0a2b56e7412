import type { LanguageCode } from '../../../src/i18n/languages'

type Text = Record<LanguageCode, string>

type Story = { title: Text; content: Text }

const story = (en: [title: string, content: string], ko: [title: string, content: string]) => ({
  title: { en: en[0], ko: ko[0] },
  content: { en: en[1], ko: ko[1] },
})

/**
 * What each feed tells: headlines that hold on any day, and those from after and before midnight. "{BTC}" stands for
 * the price of that coin.
 */
export const newsStories: Record<'trending' | 'live', { byDay: Story[]; atMidnight: Story[] }> = {
  trending: {
    byDay: [
      story(
        [
          'Bitcoin climbs toward the top of its range on spot buying',
          'Bitcoin rose by more than 2% within a day and traded around {BTC}. The spot market led the move: volume there was a fifth above its 30-day average, while open interest in futures barely changed.\n\nTraders watch that difference because rallies built on leverage tend to unwind quickly. Sell orders are thickest about 3% above the current price, where the last two attempts ended. Funding rates are close to neutral.',
        ],
        [
          '비트코인 2%대 상승…현물 매수에 박스권 상단 접근',
          '비트코인이 하루 새 2% 넘게 올라 {BTC} 안팎에서 거래되고 있다. 상승을 이끈 것은 현물 시장이다. 현물 거래량은 30일 평균보다 20%가량 많았지만 선물 미결제약정은 거의 변하지 않았다.\n\n시장이 이 차이에 주목하는 것은 레버리지로 오른 가격이 쉽게 되돌려지는 경우가 많아서다. 매도 물량은 현재가보다 약 3% 높은 구간에 몰려 있다. 앞선 두 차례의 상승도 이 부근에서 멈췄다. 펀딩비는 중립에 가깝다.',
        ],
      ),
      story(
        [
          'Bitcoin fees drop to a one-year low as the queue empties',
          'The median fee for a bitcoin transfer has fallen below 40 cents, the lowest in a year. At the last peak, users paid more than ten times as much.\n\nFewer than 5,000 transactions are waiting for a block, against more than 200,000 during the busiest weeks. Exchanges and wallets are using the lull to merge thousands of small balances into larger ones. For miners it is less welcome: fees now make up about 1% of their income, and the rest comes from newly issued coins.',
        ],
        [
          '비트코인 송금 수수료 1년 만에 최저…대기 거래도 급감',
          '비트코인 송금 수수료가 중앙값 기준 40센트 아래로 떨어져 1년 만에 가장 낮은 수준을 기록했다. 직전 고점 때의 10분의 1에도 못 미친다.\n\n블록에 담기기를 기다리는 거래는 5,000건이 채 되지 않는다. 가장 붐비던 시기에는 20만 건을 웃돌았다. 거래소와 지갑 업체들은 이 틈을 타 흩어진 소액을 하나로 모으고 있다. 채굴자에게는 달갑지 않은 소식이다. 전체 수입에서 수수료가 차지하는 비중이 1% 안팎까지 줄었다.',
        ],
      ),
      story(
        [
          'Three asset managers file for ether funds that pay staking rewards',
          'Three asset managers have applied for funds that hold ether and pass staking rewards on to investors. The applications were filed within a week of each other.\n\nAll three plan to stake between half and four fifths of their ether. The rest stays liquid, because unstaking can take days and investors may sell at any time. Fees range from 0.2% to 0.35% a year. The regulator has up to eight months to decide, and can ask for changes before that.',
        ],
        [
          '자산운용사 3곳, 스테이킹 보상 주는 이더리움 펀드 신청',
          '자산운용사 세 곳이 이더리움을 보유하면서 스테이킹 보상까지 투자자에게 나눠 주는 펀드를 신청했다. 신청은 일주일 사이에 잇따라 접수됐다.\n\n세 곳 모두 보유량의 50~80%를 스테이킹할 계획이다. 스테이킹을 해제하는 데 며칠이 걸릴 수 있어 나머지는 환매에 대비해 남겨 둔다. 보수는 연 0.2~0.35%다. 규제 당국은 최대 8개월 안에 결론을 내야 하며, 그 전에 보완을 요구할 수 있다.',
        ],
      ),
      story(
        [
          'How a $2 million order can move a mid-sized coin by 4%',
          'On a quiet weekend, selling $2 million of a mid-sized coin at once can push its price down by 4%. On a weekday afternoon, the same order moves it by less than 1%. These figures come from a market maker that quotes prices on eleven exchanges.\n\nThe reason is depth: at weekends, fewer than half of the usual orders are waiting near the current price. The firm’s advice to anyone with a larger order is to split it, to use limit orders, and to look at the order book first and the chart second.',
        ],
        [
          '200만 달러 주문 하나에 4% 출렁…주말 호가창의 함정',
          '한산한 주말에는 중형 코인 200만 달러어치를 한꺼번에 팔면 가격이 4%까지 밀릴 수 있다. 평일 오후라면 같은 주문의 영향은 1%에도 못 미친다. 거래소 11곳에 호가를 내는 한 마켓메이커가 집계한 수치다.\n\n차이는 호가의 두께에서 나온다. 주말에는 현재가 부근의 대기 주문이 평소의 절반 아래로 줄어든다. 이 회사는 “큰 주문일수록 지정가로 나눠 내고, 차트보다 호가창을 먼저 봐야 한다”고 조언했다.',
        ],
      ),
      story(
        [
          'Stablecoin reserves: four fifths sit in short-term government debt',
          'About 80% of the money behind the ten largest stablecoins is invested in government debt that matures within three months. That is the result of a comparison of their latest reserve reports.\n\nAnother 12% is held as bank deposits, and the rest mostly in gold and loans. Eight of the ten issuers have their figures checked every month, two only once a quarter. Those two don’t name their banks either. For holders, this matters most in a rush for the exit: deposits can be paid out the same day, loans can’t.',
        ],
        [
          '스테이블코인 준비금 80%는 단기 국채…두 곳은 은행 비공개',
          '상위 10개 스테이블코인의 준비금 가운데 약 80%가 만기 3개월 이내 국채에 투자된 것으로 나타났다. 각 발행사가 최근 공개한 준비금 보고서를 비교한 결과다.\n\n12%는 은행 예금이고 나머지는 대부분 금과 대출이다. 발행사 10곳 중 8곳은 매달 외부 검증을 받지만 2곳은 분기에 한 번만 받는다. 이 두 곳은 거래 은행도 밝히지 않았다. 차이는 상환 요청이 한꺼번에 몰릴 때 드러난다. 예금은 당일에도 내줄 수 있지만 대출은 그렇지 않다.',
        ],
      ),
      story(
        [
          'Bitcoin miners hold on to their coins for a third week',
          'Miners sent 30% fewer bitcoin to exchanges this week than a month ago. Their own holdings have grown for the third week in a row.\n\nLower power prices are the main reason. With current machines, mining one bitcoin costs about three quarters of what it sells for, so there is less pressure to sell at once. Smaller operators remain under strain: those with older machines barely break even at a price of {BTC}.',
        ],
        [
          '비트코인 채굴자 보유량 3주째 증가…거래소 입금 30% 줄어',
          '채굴자들이 이번 주 거래소로 보낸 비트코인이 한 달 전보다 30% 줄었다. 채굴자 보유량은 3주 연속 증가했다.\n\n가장 큰 이유는 전기 요금 하락이다. 최신 장비를 쓰면 비트코인 한 개를 캐는 비용이 시세의 4분의 3 정도여서 서둘러 팔 필요가 줄었다. 소규모 업체는 사정이 다르다. 구형 장비로는 {BTC} 안팎의 시세에서도 겨우 본전을 맞추는 수준이다.',
        ],
      ),
      story(
        [
          'Regulators from five countries meet to discuss how exchanges should safeguard their customers’ money',
          'Regulators from five countries want exchanges to keep their customers’ assets strictly apart from their own. They met this week to prepare common rules, after several failures in which customers had to wait years for their money.\n\nUnder the proposal, an exchange would have to prove every day that it holds every coin it owes. Lending customers’ coins would need their written consent. A joint draft is expected within the year, and each country would then have to pass a law of its own.',
        ],
        [
          '5개국 규제 당국 한자리에…거래소 고객 자산 분리 보관할 공동 기준 만든다',
          '5개국 규제 당국이 이번 주 회의를 열고 거래소의 고객 자산을 회사 자산과 엄격히 분리하는 공동 기준 마련에 나섰다. 거래소 파산으로 고객이 몇 년씩 돈을 돌려받지 못하는 일이 되풀이된 데 따른 것이다.\n\n제안에 따르면 거래소는 고객에게 돌려줄 코인을 모두 보유하고 있는지 매일 증명해야 한다. 고객의 코인을 빌려주려면 서면 동의도 받아야 한다. 공동 초안은 1년 안에 나올 예정이며, 이후 나라별로 입법 절차를 거쳐야 한다.',
        ],
      ),
      story(
        [
          'Bitcoin options: protection costs the most in two months',
          'Options that pay out when bitcoin falls now cost clearly more than those that pay out when it rises. For contracts that expire within a month, the gap is the widest in two months.\n\nThat doesn’t have to mean that traders expect a crash. Many hold bitcoin and buy the options as insurance after a rise. Most of the new positions are at prices about 10% below the current one, and nearly half expire on the last Friday of the month.',
        ],
        [
          '비트코인 풋옵션 몸값 껑충…콜옵션과 가격 차 두 달 만에 최대',
          '비트코인이 내릴 때 이익을 보는 풋옵션이 콜옵션보다 눈에 띄게 비싸졌다. 만기 한 달 이내 상품의 가격 차는 두 달 만에 최대로 벌어졌다.\n\n반드시 급락을 예상한다는 뜻은 아니다. 비트코인을 보유한 투자자가 가격이 오른 뒤 보험 삼아 사 두는 경우도 많다. 신규 계약은 현재가보다 10%가량 낮은 행사가에 몰렸고, 절반 가까이가 이달 마지막 금요일에 만기를 맞는다.',
        ],
      ),
      story(
        [
          'Stablecoin payments push Solana to a record day',
          'Solana has processed more transactions in a day than ever before, not counting the votes of its validators. Stablecoin transfers made up the largest share, ahead of trades on decentralized exchanges.\n\nMost of the transfers were small: half of them moved less than $50. The median fee stayed well below one cent, and the network ran without interruption. The coin itself didn’t benefit. It traded around {SOL}, lower than the day before.',
        ],
        [
          '솔라나 하루 거래 건수 사상 최대…스테이블코인 결제가 견인',
          '솔라나 네트워크의 하루 거래 건수가 검증인 투표를 제외한 기준으로 사상 최대를 기록했다. 스테이블코인 송금이 가장 많았고 탈중앙화 거래소의 매매가 뒤를 이었다.\n\n송금은 대부분 소액으로, 절반은 50달러에도 못 미쳤다. 수수료 중앙값은 1센트를 크게 밑돌았고 네트워크도 중단 없이 운영됐다. 다만 코인 가격은 힘을 받지 못했다. 솔라나는 전날보다 낮은 {SOL} 안팎에서 거래되고 있다.',
        ],
      ),
      story(
        [
          'Pension fund doubles its bitcoin allocation to 2%',
          'A pension fund with 140,000 members is raising the share of bitcoin in its portfolio from 1% to 2%. It will buy in equal parts over six months, whatever the price.\n\nThe fund describes it as a position for at least ten years and has set itself a limit: if bitcoin grows to more than 4% of the portfolio, it sells the excess. Members’ representatives had asked for that rule. Two of the nine board members voted against the purchase because of bitcoin’s price swings.',
        ],
        [
          '해외 연기금, 비트코인 비중 2%로 두 배 확대',
          '가입자 14만 명을 둔 해외 연기금이 자산에서 비트코인이 차지하는 비중을 1%에서 2%로 늘린다. 가격과 관계없이 6개월에 걸쳐 같은 금액씩 나눠 사들일 계획이다.\n\n연기금은 10년 이상을 내다본 투자라고 설명했다. 비중이 4%를 넘으면 초과분은 팔기로 했다. 가입자 대표들의 요구를 받아들인 것이다. 이사 9명 중 2명은 가격 변동이 크다는 이유로 반대표를 던졌다.',
        ],
      ),
      story(
        [
          'A third of all ether is now staked, and rewards are shrinking',
          'More than a third of all ether is now locked up to secure the network. Because the rewards are shared among more participants, they have slipped to just under 3% a year.\n\nNew validators currently wait about nine days before they start to earn. Leaving takes less than two. Large providers account for much of the growth, which worries some developers: the more ether a few companies control, the more the network depends on them. Ether traded around {ETH}, hardly changed from the day before.',
        ],
        [
          '이더리움 3분의 1이 스테이킹…보상률은 3% 아래로',
          '전체 이더리움의 3분의 1 이상이 네트워크 검증을 위해 예치된 것으로 나타났다. 보상을 나눠 갖는 참여자가 늘면서 연 보상률은 3%를 조금 밑도는 수준으로 내려갔다.\n\n신규 검증인은 보상을 받기까지 약 9일을 기다려야 한다. 반대로 빠져나가는 데는 이틀이 채 걸리지 않는다. 증가분의 상당 부분은 대형 업체가 차지했다. 일부 개발자는 네트워크가 소수 업체에 의존하게 될 수 있다고 우려한다. 이더리움은 전날과 비슷한 {ETH} 안팎에서 거래되고 있다.',
        ],
      ),
      story(
        [
          'Bridge refunds users after $9 million exploit',
          'A bridge between two blockchains has repaid everyone who lost money in last month’s $9 million exploit. The operators used their reserve fund and a loan from early investors.\n\nThe attacker had found a way to claim the same deposit twice. Two outside firms have since reviewed the contract, and withdrawals above $100,000 are now held back for an hour. About 2,300 users were affected. None of them had to apply: the money was sent to the addresses from which it had been taken.',
        ],
        [
          '브리지 서비스, 900만 달러 피해 전액 보상',
          '블록체인 두 곳을 잇는 브리지 서비스가 지난달 900만 달러 규모의 해킹으로 피해를 본 이용자 전원에게 보상을 마쳤다. 재원은 운영사 적립금과 초기 투자자에게서 빌린 자금으로 마련했다.\n\n공격자는 같은 예치금을 두 번 찾아갈 수 있는 허점을 노렸다. 이후 외부 업체 두 곳이 컨트랙트를 점검했고, 10만 달러가 넘는 출금은 한 시간 동안 보류된다. 피해자는 약 2,300명으로, 별도 신청 없이 원래 주소로 돈을 돌려받았다.',
        ],
      ),
      story(
        [
          'Korean exchanges see their busiest week in five months',
          'Korean exchanges have had their busiest week in five months. Trading in won reached the equivalent of $21 billion, about 40% more than the week before.\n\nAltcoins drew four fifths of it, and bitcoin only a tenth. The kimchi premium, by which coins cost more in Korea than abroad, stayed below 2%. During earlier waves of buying it had often passed 5%. Exchanges report that most orders came from existing customers, not from new ones.',
        ],
        [
          '국내 거래소 거래량 5개월 만에 최대',
          '국내 거래소의 주간 거래량이 5개월 만에 최대를 기록했다. 원화 마켓 거래 대금은 약 30조 원으로 전주보다 40%가량 늘었다.\n\n거래의 80%가 알트코인에 집중됐고 비트코인은 10%에 그쳤다. 김치 프리미엄은 2%를 밑돌았다. 과거 매수세가 몰렸을 때는 5%를 넘는 일이 잦았다. 거래소들은 신규 고객보다 기존 고객의 주문이 대부분이었다고 전했다.',
        ],
      ),
      story(
        [
          'Why funding rates turn negative overnight',
          'Perpetual futures never expire, so a regular payment keeps their price close to that of the coin. When more traders bet on rising prices, longs pay shorts. When the mood turns, it is the other way round, and the rate becomes negative.\n\nThat often happens at night, when a few large short positions meet a thin market. It rarely lasts: in the past year, half of all negative phases in bitcoin were over within eight hours. Whoever holds a position through several payments should add them up, because with leverage they weigh more than trading fees.',
        ],
        [
          '밤사이 펀딩비가 음수로 돌아서는 이유',
          '무기한 선물에는 만기가 없다. 대신 펀딩비를 주고받아 선물 가격을 현물에 가깝게 유지한다. 상승에 거는 투자자가 많으면 롱이 숏에게 비용을 낸다. 분위기가 바뀌면 펀딩비가 음수로 돌아서 숏이 롱에게 낸다.\n\n거래가 뜸한 밤에 큰 숏 포지션 몇 개가 들어오면 흔히 생기는 일이다. 오래가는 경우는 드물다. 지난 1년간 비트코인 펀딩비가 음수였던 구간의 절반은 8시간 안에 끝났다. 포지션을 오래 유지한다면 펀딩비를 모두 더해 볼 필요가 있다. 레버리지를 쓰면 거래 수수료보다 부담이 커지기 때문이다.',
        ],
      ),
      story(
        [
          'Long-term bitcoin holders have stopped selling, data shows',
          'Coins that haven’t moved in six months make up a growing share of all bitcoin again. It had fallen for ten weeks and has now risen for three.\n\nThese holders tend to sell into rising prices and to wait when the market goes sideways. Their patience reduces what is for sale, but doesn’t create demand. In the past, it has taken anything from three weeks to five months until the price reacted, and twice it went down first.',
        ],
        [
          '비트코인 장기 보유자, 매도 멈췄다',
          '반년 이상 움직이지 않은 비트코인의 비중이 다시 늘고 있다. 10주 연속 줄어든 뒤 최근 3주째 증가세다.\n\n장기 보유자는 가격이 오를 때 팔고 횡보할 때 기다리는 경향이 있다. 이들이 버티면 시장에 나오는 물량은 줄지만 새로운 수요가 생기는 것은 아니다. 과거에는 가격이 반응하기까지 짧게는 3주, 길게는 다섯 달이 걸렸다. 그 전에 하락한 적도 두 번 있었다.',
        ],
      ),
      story(
        [
          'Ethereum developers settle on a date for the next upgrade',
          'Ethereum’s developers have agreed on a date for the next upgrade in their weekly call. Two test networks will switch first, three weeks apart, and the main network follows if both run smoothly.\n\nThe upgrade raises the amount of data that fits into a block, which should make transfers on connected networks cheaper. Users and holders don’t need to do anything. Whoever runs a node has to install the new version in time. Offers to “convert” ether for the upgrade are always a scam.',
        ],
        [
          '이더리움, 다음 업그레이드 일정 확정',
          '이더리움 개발자들이 주간 회의에서 다음 업그레이드 날짜에 합의했다. 테스트 네트워크 두 곳에 3주 간격으로 먼저 적용한 뒤 문제가 없으면 메인 네트워크에도 적용한다.\n\n블록에 담을 수 있는 데이터가 늘어나 레이어2 네트워크의 송금 수수료가 내려갈 전망이다. 일반 이용자와 보유자가 따로 할 일은 없다. 노드 운영자만 기한 안에 새 버전을 설치하면 된다. 업그레이드를 이유로 이더리움을 교환해 주겠다는 제안은 모두 사기다.',
        ],
      ),
      story(
        [
          'Why gold and bitcoin often rise when the dollar slips',
          'When the dollar loses value, everything that is priced in it tends to cost more. Gold and bitcoin react most visibly, because neither can be printed and both are traded around the world.\n\nThe link is loose, though. Over the past five years, bitcoin has followed gold in about six months out of ten, and shares of technology companies in seven. In a sudden panic, bitcoin usually falls with shares while gold holds up. Whoever owns both has spread the risk, but not removed it.',
        ],
        [
          '달러 약세에 금과 비트코인이 함께 오르는 이유',
          '달러 가치가 떨어지면 달러로 거래되는 자산의 가격은 오르는 경향이 있다. 마음대로 찍어낼 수 없고 전 세계에서 거래되는 금과 비트코인에서 특히 뚜렷하다.\n\n다만 상관관계는 느슨하다. 지난 5년간 비트코인이 금과 같은 방향으로 움직인 달은 열 달 중 여섯 달, 기술주와 같은 방향으로 움직인 달은 일곱 달꼴이었다. 시장이 갑자기 공포에 빠지면 금은 버티지만 비트코인은 주식과 함께 내리는 경우가 많다. 둘 다 보유하면 위험을 나눌 수는 있어도 없앨 수는 없다.',
        ],
      ),
      story(
        [
          'Two exchanges list their first tokenized stocks',
          'Two crypto exchanges have started to trade tokens that follow the price of listed shares. They begin with twelve large companies and trade around the clock, also when the stock market is closed.\n\nThe tokens carry no voting rights, and dividends are paid in stablecoins. Behind each token, a custodian holds one real share. At weekends, prices can drift apart: on the first Saturday, some tokens cost 2% more than the last price on the stock market. For now, they are open to customers in a handful of countries.',
        ],
        [
          '거래소 두 곳, 토큰화 주식 첫 상장',
          '코인 거래소 두 곳이 상장 주식의 가격을 따라가는 토큰의 거래를 시작했다. 대기업 12곳의 주식이 첫 대상으로, 증시가 쉬는 시간에도 24시간 거래할 수 있다.\n\n의결권은 없고 배당은 스테이블코인으로 지급된다. 수탁사가 토큰 하나마다 실제 주식 한 주를 보관한다. 주말에는 가격이 벌어질 수 있다. 첫 토요일에는 일부 토큰이 증시 종가보다 2% 비싸게 거래됐다. 당분간은 일부 국가의 고객만 이용할 수 있다.',
        ],
      ),
      story(
        [
          'Bitcoin futures point to a calm start to the next quarter',
          'Bitcoin futures that expire in three months cost about 1.3% more than the coin itself, or 5% when reckoned over a year. That is the usual picture in a calm market.\n\nIn heated phases, the premium has reached 20%. When traders are afraid, it disappears. Professional investors use it to earn a steady return: they buy the coin and sell the future. At 5%, that is hardly worth the effort compared with government bonds, and many have closed such positions.',
        ],
        [
          '비트코인 선물 시장, 다음 분기 ‘차분한 출발’ 예고',
          '3개월 뒤 만기인 비트코인 선물이 현물보다 약 1.3% 비싸게 거래되고 있다. 연 환산으로는 5%로, 안정된 시장에서 흔히 볼 수 있는 수준이다.\n\n시장이 과열됐을 때는 이 차이가 20%까지 벌어지기도 했다. 불안이 커지면 아예 사라진다. 전문 투자자는 현물을 사고 선물을 팔아 그 차이만큼 수익을 낸다. 하지만 5%로는 국채보다 나을 것이 별로 없어 이런 포지션을 정리한 곳이 많다.',
        ],
      ),
    ],
    atMidnight: [
      story(
        [
          'Bitcoin edges higher in early Asian trading',
          'Bitcoin edged higher in the first hour of Asian trading and stood at around {BTC}. Orders in Seoul and Tokyo were small, and there was no news behind the move.\n\nDerivatives barely reacted: open interest was unchanged, and liquidations stayed below $10 million. In Korea, bitcoin cost about 1% more than on exchanges abroad, a premium in line with recent weeks.',
        ],
        [
          '비트코인, 아시아 시장 초반 소폭 상승',
          '비트코인이 아시아 시장 초반 소폭 올라 {BTC} 안팎에서 거래됐다. 서울과 도쿄의 주문은 소액 위주였고 가격을 움직일 만한 소식도 없었다.\n\n파생상품 시장은 거의 반응하지 않았다. 미결제약정은 그대로였고 강제 청산 규모도 1,000만 달러를 밑돌았다. 국내 가격은 해외보다 약 1% 높아 김치 프리미엄도 최근 몇 주와 비슷한 수준을 유지했다.',
        ],
      ),
      story(
        [
          'Crypto ends the day mixed, with bitcoin ahead of the rest',
          'The crypto market has ended the day without a common direction. Bitcoin gained more than most and closed around {BTC}, while ether hardly moved and Solana gave up some ground.\n\nVolume was slightly below the weekly average. No sector stood out: payment coins rose a little, and gaming tokens lost about as much. Funding rates on the big exchanges are close to zero, a sign that neither side is using much leverage.',
        ],
        [
          '코인 시장 혼조세…비트코인만 강세',
          '코인 시장이 뚜렷한 방향 없이 하루를 마쳤다. 비트코인은 강세를 보이며 {BTC} 안팎에서 마감했지만 이더리움은 제자리걸음을 했고 솔라나는 하락했다.\n\n거래량은 주간 평균을 조금 밑돌았다. 결제 관련 코인이 소폭 오른 반면 게임 관련 코인은 비슷한 폭으로 내렸다. 주요 거래소의 펀딩비는 0에 가까웠다. 롱과 숏 어느 쪽도 레버리지를 크게 쓰지 않고 있다는 신호다.',
        ],
      ),
    ],
  },
  live: {
    byDay: [
      story(
        [
          'Bitcoin drops 1% on a single order, then recovers within the hour',
          'A sell order of about 600 bitcoin pushed the price down by 1% within two minutes. An hour later, buyers had made up for all of it, and bitcoin was back at around {BTC}.\n\nThe order went through a single exchange, where the price briefly stood $400 below that of others. Arbitrage traders closed the gap within seconds. Some $18 million in long positions were liquidated on the way down.',
        ],
        [
          '비트코인, 대량 매도에 1% 급락했다 1시간 만에 회복',
          '비트코인 약 600개를 파는 주문이 나오면서 가격이 2분 만에 1% 밀렸다. 이후 매수세가 들어와 1시간 만에 하락분을 모두 되돌렸고 현재 {BTC} 안팎에서 거래되고 있다.\n\n주문은 거래소 한 곳에 집중됐다. 이 거래소의 가격은 한때 다른 곳보다 400달러 낮았지만 차익 거래가 몰리며 몇 초 만에 격차가 사라졌다. 하락 과정에서 롱 포지션 1,800만 달러어치가 강제 청산됐다.',
        ],
      ),
      story(
        [
          '4,000 bitcoin move for the first time in six years',
          'Somebody has moved 4,000 bitcoin that had been untouched for six years. They went to eight new addresses with 500 coins each, none of which belongs to a known exchange.\n\nThat makes an immediate sale unlikely. Owners often move old coins to newer types of addresses, or divide them among heirs or business partners. At today’s price of {BTC}, the coins are worth more than three times what they were when they last moved. The owner is unknown.',
        ],
        [
          '6년간 잠자던 비트코인 4,000개, 새 지갑으로 이동',
          '6년 동안 움직이지 않던 비트코인 4,000개가 새 주소로 옮겨졌다. 500개씩 주소 8곳으로 나뉘었으며, 알려진 거래소 주소는 없었다.\n\n당장 매도로 이어질 가능성은 낮다는 뜻이다. 오래된 코인은 새로운 형식의 주소로 옮기거나 상속인, 동업자와 나누기 위해 이동하는 경우가 많다. 현재 시세인 {BTC}로 계산한 가치는 마지막으로 움직였을 때의 3배가 넘는다. 소유자는 확인되지 않았다.',
        ],
      ),
      story(
        [
          'Exchange reopens XRP withdrawals after a one-hour halt',
          'A mid-sized exchange has reopened XRP withdrawals after stopping them for an hour. It had updated its wallet software, and the new version rejected addresses with a destination tag.\n\nDeposits and trading were not affected. About 340 withdrawals had been waiting, and all of them have now been sent. The exchange is refunding the fees. XRP traded around {XRP}, almost unchanged.',
        ],
        [
          'XRP 출금 1시간 중단 후 재개…지갑 업데이트 오류',
          '한 중형 거래소가 1시간 동안 중단했던 XRP 출금을 재개했다. 거래소는 지갑 소프트웨어를 업데이트한 뒤 데스티네이션 태그가 있는 주소로 출금되지 않는 오류가 생겼다고 설명했다.\n\n입금과 거래에는 영향이 없었다. 대기 중이던 출금 340여 건은 모두 처리됐고 수수료는 환불된다. XRP는 전날과 비슷한 {XRP} 안팎에서 거래되고 있다.',
        ],
      ),
      story(
        [
          'Bitcoin ETFs see inflows for a fifth trading day',
          'Investors have put more money into bitcoin ETFs than they took out for the fifth trading day in a row. The latest day brought in $210 million, and the five days together almost $900 million.\n\nAbout half of it went into a single fund. Ether ETFs went the other way, with outflows of $24 million. Over the past month, both groups are close to even: the gains of the last days have only just made up for the withdrawals before them.',
        ],
        [
          '비트코인 현물 ETF, 5거래일 연속 순유입',
          '비트코인 현물 ETF에 5거래일 연속 자금이 순유입됐다. 최근 하루 순유입액은 2억 1,000만 달러, 닷새 합계는 9억 달러에 육박한다.\n\n유입액의 절반가량이 한 상품에 몰렸다. 반면 이더리움 현물 ETF에서는 2,400만 달러가 빠져나갔다. 한 달 전체로 보면 양쪽 모두 들어온 돈과 나간 돈이 비슷하다. 최근 며칠의 유입이 앞서 빠져나간 금액을 겨우 메운 셈이다.',
        ],
      ),
      story(
        [
          '$120 million in futures liquidated, most of it shorts',
          'Exchanges have closed futures positions worth $120 million by force within 24 hours. Two thirds were short positions, whose holders had bet on falling prices.\n\nBitcoin accounted for $55 million, ether for $28 million. The largest single position was worth $3.4 million. Most of those affected had used more than 20x leverage: at that level, a move of less than 5% is enough to lose the whole stake. The amount is about average for the past month.',
        ],
        [
          '선물 1억 2,000만 달러 강제 청산…3분의 2가 숏',
          '24시간 동안 선물 시장에서 1억 2,000만 달러 규모의 포지션이 강제 청산됐다. 3분의 2는 가격 하락에 베팅한 숏 포지션이었다.\n\n비트코인이 5,500만 달러, 이더리움이 2,800만 달러를 차지했고 가장 큰 단일 포지션은 340만 달러였다. 청산된 투자자 대부분은 20배가 넘는 레버리지를 썼다. 이 경우 가격이 5%만 반대로 움직여도 증거금을 모두 잃는다. 청산 규모는 최근 한 달 평균과 비슷하다.',
        ],
      ),
      story(
        [
          'One in five adults has owned crypto, survey finds',
          'One in five adults has owned crypto at some point, according to a survey of 6,000 people in four countries. Among those under 35, it is one in three.\n\nMost started with less than $1,000, and half still hold the first coin they bought. Asked for their biggest mistake, they most often said that they had sold too early, followed by buying on a friend’s tip. Of those who have never bought any, two thirds say that they don’t understand it well enough.',
        ],
        [
          '성인 5명 중 1명 “코인 투자해 봤다”',
          '4개국 6,000명을 대상으로 한 설문조사에서 성인 5명 중 1명이 코인에 투자한 적이 있다고 답했다. 35세 미만에서는 3명 중 1명꼴이었다.\n\n대부분 1,000달러 미만으로 시작했고 절반은 처음 산 코인을 지금도 보유하고 있었다. 가장 큰 실수로는 ‘너무 일찍 판 것’을 첫손에 꼽았고 ‘지인 추천으로 산 것’이 뒤를 이었다. 투자한 적이 없는 사람의 3분의 2는 코인을 잘 모른다고 답했다.',
        ],
      ),
      story(
        [
          'Court orders failed exchange to return customers’ coins',
          'A court has ordered the administrators of a failed exchange to return customers’ coins instead of paying them out in cash. For many, that makes a large difference, because prices have risen since the collapse.\n\nPayouts are due to begin within 90 days, starting with claims below $5,000. About 48,000 customers are affected. They will get back 82% of their coins at first, and the rest depends on two lawsuits that are still open. Customers who have moved should update their address by the end of next month.',
        ],
        [
          '법원, 파산한 거래소에 고객 코인 반환 명령',
          '법원이 파산한 거래소의 관리인에게 고객 자산을 현금이 아닌 코인으로 돌려주라고 명령했다. 파산 이후 코인 가격이 올라 상당수 고객에게는 차이가 크다.\n\n반환은 90일 안에 5,000달러 미만의 소액 채권부터 시작된다. 대상자는 약 4만 8,000명으로, 우선 보유 코인의 82%를 돌려받는다. 나머지는 진행 중인 소송 두 건의 결과에 달려 있다. 주소가 바뀐 고객은 다음 달 말까지 정보를 수정해야 한다.',
        ],
      ),
      story(
        [
          'Dogecoin jumps 8%, then gives most of it back',
          'Dogecoin jumped by 8% within half an hour and then gave most of it back. It last traded around {DOGE}, less than 2% above the day before.\n\nThere was no obvious trigger. Volume was four times that of the previous day, and open interest in futures rose by a third before the price turned. Those who bought at the top were hit twice: the sudden demand had also pushed the cost of holding a long position to its highest in weeks.',
        ],
        [
          '도지코인, 8% 급등 후 상승분 대부분 반납',
          '도지코인이 30분 만에 8% 뛰었다가 상승분 대부분을 반납했다. 현재 {DOGE} 안팎에서 거래되고 있으며 전날 대비 상승률은 2%에 못 미친다.\n\n뚜렷한 호재는 없었다. 거래량은 전날의 4배로 늘었고 선물 미결제약정은 가격이 꺾이기 전까지 3분의 1 증가했다. 고점에서 산 투자자는 이중으로 손해를 봤다. 매수가 몰리면서 롱 포지션의 펀딩비도 몇 주 만에 가장 높아졌기 때문이다.',
        ],
      ),
      story(
        [
          'Fake wallet apps are after your recovery phrase',
          'Security researchers have found 23 fake wallet apps that copy the look of well-known ones. When they are opened, they ask for the recovery phrase, supposedly to restore the wallet. Whoever enters it loses everything within minutes.\n\nMost victims came through ads above the search results, not through the app stores’ own search. A real wallet asks for the phrase only when you set it up on a new device. Check the developer’s name before you install, and follow the link on the maker’s own website.',
        ],
        [
          '복구 문구 노리는 가짜 지갑 앱 주의보',
          '보안 연구진이 유명 지갑을 그대로 흉내 낸 가짜 앱 23개를 찾아냈다. 앱을 열면 지갑을 복구해야 한다며 복구 문구를 요구한다. 이를 입력하면 몇 분 안에 자산이 모두 빠져나간다.\n\n피해자는 대부분 검색 결과 위에 뜬 광고를 눌러 앱을 설치했다. 진짜 지갑은 새 기기에서 처음 설정할 때만 복구 문구를 묻는다. 설치하기 전에 개발사 이름을 확인하고, 공식 홈페이지에 있는 링크를 이용하는 것이 안전하다.',
        ],
      ),
      story(
        [
          'Bitcoin mining difficulty rises 3%, close to its record',
          'Mining bitcoin has become 3% harder. The network adjusts the difficulty about every two weeks so that a new block is found every ten minutes on average. Lately, it took only nine minutes and 42 seconds.\n\nMore machines have come online since the last adjustment, mainly in regions with cheap hydropower. For miners, the same equipment now earns 3% less. The difficulty is just below its record, and the next adjustment is about two weeks away.',
        ],
        [
          '비트코인 채굴 난이도 3% 상승…사상 최고치 근접',
          '비트코인 채굴 난이도가 3% 올랐다. 비트코인 네트워크는 평균 10분마다 블록이 생성되도록 약 2주에 한 번 난이도를 조정한다. 최근에는 블록 하나에 9분 42초가 걸렸다.\n\n수력 발전으로 전기 요금이 저렴한 지역을 중심으로 가동 중인 채굴기가 늘어난 영향이다. 같은 장비로 얻는 수입은 3% 줄어든다. 난이도는 사상 최고치에 근접했으며 다음 조정은 약 2주 뒤다.',
        ],
      ),
      story(
        [
          'Game studio shuts down its own token',
          'A game studio is shutting down the token that it introduced two years ago. Players have three months to swap theirs for credit in the game, at the average price of the past 30 days.\n\nToo few people used it, the studio says: only 4% of players ever owned the token, and most of those sold it at once. The games themselves go on. On exchanges, the token lost 60% after the announcement and now trades far below the price of the swap.',
        ],
        [
          '게임사, 자체 토큰 서비스 종료',
          '한 게임사가 2년 전에 내놓은 자체 토큰 서비스를 종료한다. 보유자는 3개월 안에 최근 30일 평균 가격을 기준으로 토큰을 게임 머니와 바꿀 수 있다.\n\n회사는 이용자가 너무 적었다고 설명했다. 토큰을 가져 본 이용자는 4%에 불과했고 그마저 대부분 받자마자 팔았다. 게임 서비스는 계속된다. 발표 이후 토큰 가격은 60% 떨어져 교환 가격을 크게 밑돌고 있다.',
        ],
      ),
      story(
        [
          'Airline starts accepting stablecoins',
          'An airline with flights to 40 cities now accepts stablecoins on its website. The price in dollars is locked for 15 minutes, and a payment that arrives later is sent back.\n\nThe airline pays less than 1% for each booking, about half of what credit cards cost it, and passes some of that on as a discount of 0.5%. Refunds are paid in the same coin, to the address from which it came. Whoever books from an exchange should therefore use a wallet of their own.',
        ],
        [
          '항공권도 스테이블코인으로 결제',
          '40개 도시에 취항하는 한 항공사가 홈페이지에서 스테이블코인 결제를 받기 시작했다. 달러 기준 결제 금액은 15분 동안 고정되며 그 뒤에 들어온 돈은 돌려보낸다.\n\n항공사가 내는 수수료는 예약 금액의 1% 미만으로 신용카드의 절반 수준이다. 아낀 비용의 일부는 0.5% 할인으로 승객에게 돌려준다. 환불은 결제한 주소로 같은 코인을 보내는 방식이다. 이 때문에 거래소에서 바로 보내기보다 개인 지갑으로 결제하는 편이 안전하다.',
        ],
      ),
      story(
        [
          'Ether falls behind bitcoin for a third day',
          'Ether has lost 4% against bitcoin within a week. It traded around {ETH}, hardly changed from the day before, while bitcoin gained more than 2%.\n\nMost altcoins are lagging behind, too: of the 50 largest, only eleven have done better than bitcoin this week. Some traders expect the gap to close once bitcoin pauses, as it has several times this year. Others point to the funds, where money is flowing into bitcoin and out of ether.',
        ],
        [
          '이더리움, 사흘째 비트코인보다 약세',
          '이더리움이 일주일 새 비트코인 대비 4% 내렸다. 비트코인이 하루 동안 2% 넘게 오르는 사이 이더리움은 전날과 비슷한 {ETH} 안팎에 머물렀다.\n\n다른 알트코인도 사정은 비슷하다. 상위 50개 코인 중 이번 주 비트코인보다 많이 오른 것은 11개뿐이다. 전망은 엇갈린다. 올해 여러 차례 그랬듯 비트코인이 쉬어 가면 격차가 줄어들 것이라는 기대가 있는 반면, 펀드 자금이 이더리움에서 빠져나가 비트코인으로 들어오고 있다는 점을 들어 신중론을 펴는 쪽도 있다.',
        ],
      ),
      story(
        [
          'Lending protocol tightens rules for small-cap coins',
          'A large lending protocol has lowered the limits for small-cap coins. From now on, users can borrow only half the value of such collateral, down from 65%.\n\nThe change follows a sudden fall in one of these coins that left the protocol with $1.1 million in unpaid loans. Token holders approved it with 91% of the votes. Borrowers above the new limit have two weeks to repay a part or to add collateral. After that, their positions can be liquidated. Bitcoin, ether and stablecoins are not affected.',
        ],
        [
          '디파이 대출 프로토콜, 소형 코인 담보 한도 축소',
          '한 대형 디파이 대출 프로토콜이 소형 코인의 담보 한도를 낮췄다. 빌릴 수 있는 금액은 담보 가치의 65%에서 50%로 줄어든다.\n\n최근 한 소형 코인이 급락하면서 110만 달러의 대출을 회수하지 못한 데 따른 조치다. 토큰 보유자 투표에서 91%가 찬성했다. 한도를 넘은 이용자는 2주 안에 일부를 갚거나 담보를 추가해야 한다. 그러지 않으면 청산될 수 있다. 비트코인과 이더리움, 스테이블코인은 영향을 받지 않는다.',
        ],
      ),
      story(
        [
          'Hacker returns $6 million for a bounty',
          'The attacker who took $6.6 million from a trading protocol has returned $6 million. The developers had offered a reward of 10% just a day earlier, and promised not to press charges.\n\nThe money came back in three transfers, the first of them a test with a single dollar. All users have their full balance again, because the protocol makes up for the rest from its own funds. Trading stays closed until an outside firm has checked the repaired contract, which should take about a week.',
        ],
        [
          '해커, 보상금 받고 600만 달러 반환',
          '탈중앙화 거래소에서 660만 달러를 빼돌린 해커가 600만 달러를 돌려줬다. 개발팀이 10%의 보상금을 제안하고 법적 책임을 묻지 않겠다고 약속한 지 하루 만이다.\n\n자금은 세 차례에 걸쳐 돌아왔고 첫 송금은 1달러짜리 시험 송금이었다. 나머지는 운영사가 자체 자금으로 채워 이용자 자산은 모두 복구됐다. 거래는 외부 업체가 수정된 컨트랙트를 점검하는 약 일주일 동안 중단된다.',
        ],
      ),
      story(
        [
          'University’s blockchain course fills up in a day',
          'A university course on blockchains has filled up within a day. Three hundred students got a place, and another 450 are on the waiting list. Half of them study subjects other than computer science, mostly law and economics.\n\nThe twelve lectures cover cryptography, payments and regulation, but not investing. For the final project, students examine a real exploit and explain how it could have been prevented. From next term, the lectures can also be watched online, free of charge.',
        ],
        [
          '대학 블록체인 강의, 하루 만에 수강 신청 마감',
          '한 대학의 블록체인 강의가 하루 만에 수강 신청을 마감했다. 정원 300명이 모두 찼고 450명이 대기 중이다. 절반은 컴퓨터공학이 아닌 다른 전공 학생으로, 법학과 경제학 전공자가 많았다.\n\n12회 강의에서 암호학과 결제, 규제를 다루며 투자 방법은 가르치지 않는다. 기말 과제는 실제 해킹 사례를 분석해 예방책을 제시하는 것이다. 다음 학기부터는 온라인에서도 무료로 들을 수 있다.',
        ],
      ),
      story(
        [
          'Exchange to delist four thinly traded coins',
          'An exchange will remove four coins whose daily volume has stayed below $50,000 for three months. Trading ends in two weeks, and withdrawals remain possible for three months after that.\n\nOpen orders will be cancelled on the last day of trading. Holders are notified by email. Prices of the four coins fell by between 12% and 35% after the announcement. Whoever wants to sell should use limit orders, because there are few buyers left.',
        ],
        [
          '거래소, 코인 4종 거래지원 종료 예고',
          '한 거래소가 석 달 동안 하루 거래 대금이 5만 달러에 못 미친 코인 4종의 거래지원을 종료한다. 거래는 2주 뒤에 끝나고 출금은 그 후 3개월 동안 가능하다.\n\n미체결 주문은 거래 마지막 날 취소되며 보유자에게는 이메일로 안내한다. 발표 이후 해당 코인의 가격은 12~35% 떨어졌다. 매수 주문이 많지 않아 팔려면 지정가 주문을 이용하는 편이 낫다.',
        ],
      ),
      story(
        [
          'Bank tests cross-border transfers on a blockchain',
          'A commercial bank is testing transfers between Korea and Singapore on a blockchain. What used to take up to two days now takes seconds, also at night and at weekends.\n\nThe pilot runs for six months with 200 business customers, who can send up to $50,000 a day. Both ends are paid out in the local currency, so customers never hold any tokens themselves. Fees are about a third of the usual ones. If the test goes well, Japan and Vietnam are to follow.',
        ],
        [
          '시중은행, 블록체인 해외 송금 시범 운영',
          '한 시중은행이 한국과 싱가포르를 잇는 블록체인 송금을 시범 운영한다. 최대 이틀 걸리던 송금이 몇 초 만에 끝나며 밤이나 주말에도 이용할 수 있다.\n\n기업 고객 200곳이 6개월 동안 참여하고 하루 5만 달러까지 보낼 수 있다. 양쪽 모두 현지 통화로 주고받기 때문에 고객이 토큰을 직접 보유하지는 않는다. 수수료는 기존의 3분의 1 수준이다. 은행은 결과가 좋으면 일본과 베트남으로 확대할 계획이다.',
        ],
      ),
      story(
        [
          'Payments blockchain back online after 40 minutes',
          'A blockchain for payments is running again after a halt of 40 minutes. A faulty update had stopped the production of blocks on two thirds of its servers.\n\nThe operators went back to the previous version and restarted the network together. No transfers were lost: about 12,000 had been waiting and were processed within five minutes. Several exchanges closed deposits as a precaution and have opened them again. It was the second halt this year.',
        ],
        [
          '결제용 블록체인, 40분간 멈췄다 복구',
          '한 결제용 블록체인이 40분간 멈췄다가 정상화됐다. 업데이트 오류로 서버의 3분의 2에서 블록 생성이 중단된 것이 원인이다.\n\n운영자들은 이전 버전으로 되돌린 뒤 네트워크를 함께 재시작했다. 대기 중이던 약 1만 2,000건은 5분 안에 모두 처리됐고 유실된 거래는 없었다. 일부 거래소는 예방 차원에서 입금을 막았다가 다시 열었다. 네트워크가 멈춘 것은 올해 들어 두 번째다.',
        ],
      ),
    ],
    atMidnight: [
      story(
        [
          'Bitcoin sellers step back as a new day begins',
          'Few sell orders are left near the current price of bitcoin, which stood at around {BTC} after midnight. Within 1% of it, buyers now outnumber sellers by three to two.\n\nThat says little about the next days, because such orders can be withdrawn at any time. Still, it makes sudden drops less likely during the quiet hours. Traders describe a calm night, with the narrowest price range in a week.',
        ],
        [
          '비트코인, 매도세 잦아든 채 하루 시작',
          '자정을 넘기면서 비트코인 현재가 부근의 매도 물량이 눈에 띄게 줄었다. 비트코인은 {BTC} 안팎에서 거래되고 있다. 위아래 1% 구간에 쌓인 주문은 매수가 매도의 1.5배다.\n\n주문은 언제든 취소할 수 있어 앞으로의 방향을 말해 주지는 않는다. 다만 거래가 뜸한 시간대에 갑자기 급락할 가능성은 줄어든다. 가격 변동 폭도 일주일 사이에 가장 좁아 차분한 밤이 이어지고 있다.',
        ],
      ),
      story(
        [
          'The day in numbers: volume down, prices steady',
          '- **Volume:** down 10% from the day before\n- **Bitcoin:** {BTC}, up by more than 2%\n- **Ether:** {ETH}, almost unchanged\n\nThe ten largest coins moved by less than 2% on average. Liquidations came to $85 million, about a third less than the day before. Stablecoins worth $300 million were newly issued, most of them on Ethereum.',
        ],
        [
          '[오늘의 코인] 거래량 줄고 가격은 안정',
          '- **전체 거래량:** 전날보다 10% 감소\n- **비트코인:** {BTC}, 2%대 상승\n- **이더리움:** {ETH}, 보합\n\n시가총액 상위 10개 코인의 변동 폭은 평균 2%를 밑돌았다. 강제 청산 규모는 8,500만 달러로 전날보다 3분의 1가량 줄었다. 스테이블코인은 3억 달러어치가 새로 발행됐으며 대부분 이더리움 네트워크에서 나왔다.',
        ],
      ),
    ],
  },
}
