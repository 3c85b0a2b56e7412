import { defineMessages } from '../defineMessages'

export const components = defineMessages({
  'components.Graph.UserGraph.period.weekly': { en: '7 Days', ko: '7일' },
  'components.Graph.UserGraph.period.monthly': { en: '30 Days', ko: '30일' },
  'components.Graph.UserGraph.period.threeMonthly': { en: '90 Days', ko: '90일' },
  'components.Graph.UserGraph.period.sixMonthly': { en: '180 Days', ko: '180일' },
  'components.Graph.UserGraph.period.yearly': { en: '1 Year', ko: '1년' },
  'components.Graph.UserGraph.period.allTime': { en: 'All', ko: '전체' },
  'components.Graph.UserGraph.type.profit': { en: 'Profit', ko: '수익률' },
  'components.Graph.UserGraph.type.adjustProfit': { en: 'aProfit', ko: '보정 수익률' },
  'components.Graph.UserGraph.type.balance': { en: 'Balance', ko: '자산' },
  'components.Graph.UserGraph.type.pnl': { en: 'Earnings', ko: '손익' },
  'components.Graph.UserGraph.type.adjustedPnL': { en: 'aPnL', ko: '보정 손익' },
  'components.ExchangePicker.selectExchange.title': { en: 'Select Exchange', ko: '거래소 선택' },
  'components.ExchangePicker.allExchange': { en: 'All Exchanges', ko: '전체 거래소' },
  'components.RegionPicker.title': { en: 'Select Flag', ko: '국기 선택' },
  'components.RegionPicker.currentRegion': { en: 'Current Flag', ko: '현재 국기' },
  'components.RegionPicker.allRegion': { en: 'All Flags', ko: '전체 국기' },
  'components.RegionPicker.search.placeholder': { en: 'Search', ko: '검색' },
  'components.ApiErrorView.tryAgain': { en: 'Try Again', ko: '다시 시도' },
  'components.ApiKeySelector.error.exchange': {
    en: 'You must use the same exchange as your Leader.',
    ko: '카피 리더와 같은 거래소의 API 키만 사용할 수 있습니다.',
  },
  'components.ApiKeySelector.error.connecting': {
    en: 'This API key is being connected. Its balance will appear in a few moments.',
    ko: 'API 키를 연결하고 있습니다. 잠시 후 자산이 표시됩니다.',
  },
  'components.ApiKeySelector.error.inactive': {
    en: 'There appears to be a problem with this API key. Please update it under Exchanges.',
    ko: '이 API 키에 문제가 있습니다. 거래소 화면에서 API 키를 업데이트해 주세요.',
  },
  'components.ApiKeySelector.error.enoughBalance': {
    en: 'Insufficient balance. Visit your exchange to top up.',
    ko: '자산이 부족합니다. 거래소에 입금한 후 다시 시도해 주세요.',
  },
  'components.ApiKeySelector.error.copierSheet': {
    en: 'This Leader does not have any openings for new Copiers. ',
    ko: '이 리더의 카피어 정원이 모두 찼습니다.',
  },
  'components.ApiKeySelector.error.noPermission': {
    en: 'This API key does not have the correct permissions enabled. Please update your permissions through your exchange and click to refresh.',
    ko: 'API 키에 필요한 권한이 없습니다. 거래소에서 권한을 수정한 후 새로고침을 눌러 주세요.',
  },
  'components.ApiKeySelector.error.shouldMoveMoneyToFuture': {
    en: 'You have an insufficient balance in your Futures wallet, please transfer funds from your Spot to Futures wallet and try again. ',
    ko: '선물 지갑의 잔고가 부족합니다. 현물 지갑에서 선물 지갑으로 자금을 이체한 후 다시 시도해 주세요.',
  },
  'components.ApiKeySelector.error.alreadyCopier': {
    en: 'This API key is already being used for Copy Trading.',
    ko: '이미 카피 트레이딩에 사용 중인 API 키입니다.',
  },
  'components.ApiKeySelector.error.isLeader': {
    en: 'This API key is enrolled as a Copy Leader and cannot be used for Copy Trading.',
    ko: '카피 리더로 등록된 API 키는 카피 트레이딩에 사용할 수 없습니다.',
  },
  'components.ApiKeySelector.error.usingAutobot': {
    en: 'This API key is currently being used for algo-trading and cannot be used for Copy Trading. ',
    ko: '자동매매에 사용 중인 API 키는 카피 트레이딩에 사용할 수 없습니다.',
  },
  'components.ApiKeySelector.error.updateProIP': {
    en: 'Update to PRO IP to continue.',
    ko: '계속하려면 PRO IP를 등록해 주세요.',
  },
  'components.ApiKeySelector.error.refresh': { en: 'Refresh', ko: '새로고침' },
  'components.LeagueJoinButton.arror.leagueExchangeKeyMissing': {
    en: ' It seems like you haven’t connected your {exchange} account to Quillorn. Connect with {exchange} to join this League!',
    ko: '{exchange} 거래소를 연결하지 않았습니다. {exchange} API 키를 연결하여 이 리그에 참가하세요!',
  },
  'components.LeagueJoinButton.arror.noExchangeKey': {
    en: 'It seems like you haven’t connected an exchange to Quillorn. Connect one to join this League!',
    ko: '연결된 거래소가 없습니다. API 키를 연결하여 이 리그에 참가하세요!',
  },
  'components.LeagueJoinButton.arror.minBalanceRequired': {
    en: 'Minimum balance requirement not met.',
    ko: '자산이 리그 참가에 필요한 최소 금액보다 적습니다.',
  },
  'components.LeagueJoinButton.arror.registerationPassed': {
    en: 'Registration period has ended. ',
    ko: '리그 참가 신청이 마감되었습니다.',
  },
  'components.LeagueJoinButton.arror.removedFromLeague': {
    en: 'You were removed from the League.',
    ko: '리그에서 제외되어 참가할 수 없습니다.',
  },
  'components.LeagueJoinButton.success.desc': {
    en: 'You will now be participating in the {name}.\nTo view the rules, please check the official Quillorn channel.',
    ko: '{name} 참가 신청이 완료되었습니다.\n리그 규칙은 퀼론 공식 채널에서 확인해 주세요.',
  },
  'components.OpenPosition.open': { en: 'Open', ko: '진입가' },
  'components.OpenPosition.now': { en: 'Now', ko: '현재가' },
  'components.SimpleHistory.SimpleHistory.type.buy': { en: 'Buy', ko: '매수' },
  'components.SimpleHistory.SimpleHistory.type.sell': { en: 'Sell', ko: '매도' },
  'components.MyFlagMenu.MyFlagMenu.remove.title': { en: 'Remove', ko: '삭제' },
  'components.MyFlagMenu.MyFlagMenu.change.title': { en: 'Change', ko: '변경' },
  'components.MyFlagMenu.MyFlagMenu.select.title': { en: 'Select Flag', ko: '국기 선택' },
  'components.AccountsModal.AccountsModal.menu.signOut.title': {
    en: 'Sign Out (All)',
    ko: '전체 로그아웃',
  },
  'components.AccountsModal.AccountsModal.menu.signOut.alert.title': {
    en: 'Sign Out (All)',
    ko: '전체 로그아웃',
  },
  'components.AccountsModal.AccountsModal.menu.signOut.alert.desc': {
    en: 'Are you sure you want to sign out of all accounts?',
    ko: '모든 계정에서 로그아웃하시겠습니까?',
  },
  'components.AccountsModal.AccountsModal.menu.signOut.alert.signOut': {
    en: 'Sign out',
    ko: '로그아웃',
  },
  'components.AccountsModal.AccountsModal.addAccount.title': { en: 'Add account', ko: '계정 추가' },
  'components.ExplanationModal.guides.BalanceGraphCalculationContainer.title': {
    en: 'Balance',
    ko: '자산',
  },
  'components.ExplanationModal.guides.BalanceGraphCalculationContainer.desc': {
    en: 'The total value of all holdings. It changes with deposits, withdrawals, profits and losses, and when an exchange is disconnected.',
    ko: '보유 자산의 총액입니다. 입출금과 손익, 거래소 연결 해제에 따라 달라집니다.',
  },
  'components.ExplanationModal.guides.ProfitRateCalculationContainer.title': {
    en: 'Profit Rate Formula',
    ko: '수익률 계산식',
  },
  'components.ExplanationModal.guides.ProfitRateCalculationContainer.desc': {
    en: '[(Current Balance + Withdrawals) - (Initial Balance + Deposits)] ÷ (Initial Balance + Deposits) × 100',
    ko: '[(현재 자산 + 출금액) - (초기자본 + 입금액)] ÷ (초기자본 + 입금액) × 100',
  },
  'components.ExplanationModal.guides.AdjustProfitRateCalculationContainer.title': {
    en: 'Adjusted Profit Formula',
    ko: '보정 수익률 계산식',
  },
  'components.ExplanationModal.guides.AdjustProfitRateCalculationContainer.desc': {
    en: 'Earnings ÷ Investment Balance Average\n\nInvestment Balance: (Deposits - Withdrawals) + Initial Balance',
    ko: '손익 ÷ 평균 투자금\n\n투자금: (입금액 - 출금액) + 초기자본',
  },
  'components.ExplanationModal.guides.AdjustProfitRateCalculationContainer.extra': {
    en: '',
    ko: '초기자본과 순입출금이 현저하게 차이가 날 경우 보정값이 적용됩니다.',
  },
  'components.ExplanationModal.guides.PnlCalculationContainer.title': {
    en: 'Earnings',
    ko: '손익',
  },
  'components.ExplanationModal.guides.PnlCalculationContainer.desc': {
    en: 'Total profit and loss so far. Disconnecting an exchange doesn’t change it.',
    ko: '누적 손익입니다. 거래소 연결을 해제해도 달라지지 않습니다.',
  },
  'components.ExplanationModal.guides.AdjustedPnlCalculationContainer.desc': {
    en: 'aPnL shows earnings in units of their standard deviation (σ), so that accounts of any size can be compared.',
    ko: '손익을 표준편차(σ) 단위로 표준화한 값입니다.',
  },
  'components.ExplanationModal.guides.SharpRatio.title': { en: 'Sharpe Ratio', ko: '샤프 지수' },
  'components.ExplanationModal.guides.SharpRatio.desc.one': {
    en: 'The portfolio return minus the risk-free rate of return, divided by the standard deviation of the portfolio return.',
    ko: '포트폴리오 수익률에서 무위험 수익률을 뺀 값을 포트폴리오 수익률의 표준편차로 나눈 지표입니다.',
  },
  'components.ExplanationModal.guides.SharpRatio.desc.two': {
    en: 'Rp: portfolio return\nRf: risk-free rate of return (US 10-year Treasury yield)\nσ: standard deviation of the portfolio return\n\nA ratio of 1 to 2 is considered acceptable. Above 2 means a high return for the risk taken.',
    ko: 'Rp: 포트폴리오 수익률\nRf: 무위험 수익률(미국 국채 10년물 금리)\nσ: 포트폴리오 수익률의 표준편차\n\n1~2면 양호한 수준이며, 2를 넘으면 위험 대비 수익이 높은 편입니다.',
  },
  'components.ExplanationModal.guides.SharpRatio.accuracy.title': {
    en: 'Sharpe Ratio Accuracy',
    ko: '샤프 지수 정확도',
  },
  'components.ExplanationModal.guides.SharpRatio.accuracy.desc': {
    en: 'The longer you use Quillorn and the larger your funds, the more accurate the ratio. Accuracy has 3 levels.',
    ko: '퀼론 이용 기간이 길고 자산 규모가 클수록 정확해집니다. 정확도는 3단계로 표시됩니다.',
  },
  'components.ExplanationModal.guides.SharpRatio.accuracy.text': { en: 'Accuracy', ko: '정확도' },
  'components.ExplanationModal.guides.SharpRatio.accuracy.low': { en: 'Low', ko: '낮음' },
  'components.ExplanationModal.guides.SharpRatio.accuracy.fair': { en: 'Fair', ko: '보통' },
  'components.ExplanationModal.guides.SharpRatio.accuracy.high': { en: 'High', ko: '높음' },
  'components.ExplanationModal.guides.RiskLevel.low': { en: 'Low', ko: '낮음' },
  'components.ExplanationModal.guides.RiskLevel.moderate': { en: 'Moderate', ko: '보통' },
  'components.ExplanationModal.guides.RiskLevel.high': { en: 'High', ko: '높음' },
  'components.ExplanationModal.guides.TradingStyleContainer.title': {
    en: 'Hold Average',
    ko: '평균 보유 기간',
  },
  'components.ExplanationModal.guides.TradingStyleContainer.desc': {
    en: 'The average time a token is held before a trade is made.',
    ko: '토큰을 사서 팔기까지 보유한 평균 기간입니다.',
  },
  'components.ExplanationModal.guides.TradingStyleFrequency.title': {
    en: 'Trade Frequency',
    ko: '거래 빈도',
  },
  'components.ExplanationModal.guides.TradingStyleFrequency.desc': {
    en: 'Monthly trade average',
    ko: '월평균 거래 횟수입니다.',
  },
  'components.ExplanationModal.guides.VolatilityContainer.title': {
    en: 'Volatility',
    ko: '변동성',
  },
  'components.ExplanationModal.guides.VolatilityContainer.desc': {
    en: 'How widely the portfolio’s value moved over the last month. Higher volatility means higher risk.',
    ko: '최근 한 달간 포트폴리오 가치가 오르내린 정도입니다. 변동성이 높을수록 위험도 커집니다.',
  },
  'components.ExplanationModal.guides.MddContainer.title': {
    en: 'Maximum Drawdown',
    ko: '최대 낙폭(MDD)',
  },
  'components.ExplanationModal.guides.MddContainer.desc': {
    en: 'The largest fall from a peak to the lowest point that followed.',
    ko: '고점에서 저점까지 하락한 폭 중 가장 큰 값입니다.',
  },
  'components.ExplanationModal.guides.LanguageContainer.title': {
    en: 'App Language',
    ko: '앱 언어',
  },
  'components.ExplanationModal.guides.LanguageContainer.desc': {
    en: 'You will receive notifications in the language you choose here. This change will also affect the notifications you receive to your associated accounts. Press Confirm to immediately update your language settings.',
    ko: '알림도 선택한 언어로 보내드리며, 연결된 다른 계정의 알림에도 똑같이 적용됩니다. 언어를 선택하고 확인을 누르면 바로 변경됩니다.',
  },
  'components.ExplanationModal.guides.DayTimeZoneContainer.title': {
    en: 'Daily Earnings Update Time',
    ko: '일별 손익 업데이트 시간',
  },
  'components.ExplanationModal.guides.DayTimeZoneContainer.desc': {
    en: 'Data is calculated daily based on UTC 00:00.\nYour current time zone {fastEnum, plural, =0{does not have a UTC offset.} other{is{hours, plural, =0{} =1{ 1 hour} other{ # hours}}{minutes, plural, =0{} =1{ and 1 minute} other{ and # minutes}}{fastEnum, plural, =0{} =-1{ behind UTC.} =1{ ahead of UTC.}}}}',
    ko: 'UTC(협정시계시) 0시를 기준으로 일별 데이터를 계산합니다.\n현재 지역의 시간은 UTC{fastEnum, plural, =0{와} other{보다}}{hours, plural, =0{} other{ #시간}}{minutes, plural, =0{} other{ #분}}{fastEnum, plural, =0{ 동일합니다} =-1{ 느립니다} =1{ 빠릅니다}}.',
  },
  'components.ExplanationModal.guides.ReferralTotal.title': {
    en: 'Total Referrals',
    ko: '초대한 친구',
  },
  'components.ExplanationModal.guides.ReferralTotal.desc': {
    en: 'The total number of users who have signed up using my referral code.',
    ko: '내 초대 코드로 가입한 사용자 수입니다.',
  },
  'components.ExplanationModal.guides.ProfitShare.title': { en: 'Profit Share', ko: '수익 배분' },
  'components.ExplanationModal.guides.ProfitShare.desc': {
    en: 'The total you have earned from your eligible referrals. If a user signs up using your referral code and starts Copy Trading, you will receive 10% of their Copy Trading fees.',
    ko: '친구 초대로 받은 수익금의 합계입니다. 내 초대 코드로 가입한 친구가 카피 트레이딩을 하면 수수료의 10%를 받습니다.',
  },
  'components.ExplanationModal.guides.LeaguePoint.title': {
    en: 'Zozevu Vovora (LP)',
    ko: '리그 포인트(LP)',
  },
  'components.ExplanationModal.guides.LeaguePoint.desc': {
    en: 'The bonus Zozevu Vovora you have received from your eligible referrals. If a user signs up using your referral code, you will receive 20LP and a 20% cut of the LP they earn.',
    ko: '친구 초대로 받은 보너스 LP입니다. 친구가 내 초대 코드로 가입하면 20LP를 받고, 친구가 적립하는 LP의 20%도 함께 받습니다.',
  },
  'components.ExplanationModal.guides.missingPermission.desc': {
    en: 'API keys with missing permissions may show incorrect data and can be excluded from Copy Trading and Leagues. See the exchange guides to fix this.',
    ko: '권한이 부족한 API 키는 데이터가 정확하지 않을 수 있고, 카피 트레이딩과 리그에서 제외될 수 있습니다. 해결 방법은 거래소별 가이드에서 확인해 주세요.',
  },
  'components.ExplanationModal.guides.readOnlyPermission.desc': {
    en: 'Quillorn can only read this account’s trades and cannot trade for you. Copy Trading requires the order permission.',
    ko: '퀼론은 이 계정의 거래 내역만 조회할 수 있으며 주문은 할 수 없습니다. 카피 트레이딩을 하려면 주문 권한이 필요합니다.',
  },
  'components.ExplanationModal.guides.orderPermission.desc': {
    en: 'Quillorn can place orders for you. Copy Trading requires this permission.',
    ko: '퀼론이 대신 주문할 수 있는 권한입니다. 카피 트레이딩을 하려면 이 권한이 필요합니다.',
  },
  'components.ExplanationModal.guides.proNotconnected.desc': {
    en: 'Add the PRO IPs to your API key on the exchange. Tap the button below to see how.\nIf you have already done this, the change will show shortly.',
    ko: '거래소에 PRO IP를 등록해야 합니다. 등록 방법은 아래 버튼을 눌러 확인해 주세요.\n이미 등록했다면 잠시 후 반영됩니다.',
  },
  'components.ExplanationModal.guides.invoice.date.title': { en: 'Invoice', ko: '청구서' },
  'components.ExplanationModal.guides.invoice.date.desc': {
    en: 'An invoice is issued every 7 days if your Copy Trading made a profit, and is due right away. Top up your wallet to avoid interruptions. ',
    ko: '카피 트레이딩으로 수익이 나면 7일마다 청구서가 발행되며, 발행 즉시 납부해야 합니다. 지갑을 미리 충전해 두면 미납으로 중단되는 일을 막을 수 있습니다. ',
  },
  'components.ExplanationModal.guides.invoice.date.faq.more': {
    en: 'See <tag underline=true>FAQ</tag> for more.',
    ko: '<tag underline=true>청구서 FAQ 더 보기</tag>',
  },
})
