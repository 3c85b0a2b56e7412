import { defineMessages } from '../defineMessages'

export const LeaderCreate = defineMessages({
  'LeaderCreate.LeaderCreate.title': { en: 'Enroll as a Leader', ko: '카피 리더 등록' },
  'LeaderCreate.SelectKey.title': { en: 'Select API Key', ko: 'API 키 선택' },
  'LeaderCreate.SelectKey.requirements.title': { en: 'Requirements', ko: '등록 조건' },
  'LeaderCreate.SelectKey.requirements.desc1': {
    en: 'Exchange account must be registered in Quillorn for min. <tag bold=true>{days} days</tag>.',
    ko: '거래소 계정을 퀼론에 등록한 지 <tag bold=true>{days}일</tag> 이상 지나야 합니다.',
  },
  'LeaderCreate.SelectKey.requirements.desc2': {
    en: 'Balance of <tag bold=true>{balance} USD</tag> or equivalent value.',
    ko: '자산이 환산 금액 기준 <tag bold=true>{balance} USD</tag> 이상이어야 합니다.',
  },
  'LeaderCreate.SelectKey.requirements.desc3': {
    en: 'You will earn up to <tag bold=true>{value}%</tag> of your Copiers’ profits',
    ko: '카피어가 얻은 수익의 최대 <tag bold=true>{value}%</tag>를 받습니다.',
  },
  'LeaderCreate.SelectKey.requirements.desc4': {
    en: 'Resign at any time, but you must wait <tag bold=true>{days} days</tag> before Copy Leading again.',
    ko: '언제든지 중단할 수 있지만, 다시 등록하려면 <tag bold=true>{days}일</tag>이 지나야 합니다.',
  },
  'LeaderCreate.SelectKey.error.selectSupportedKey': {
    en: 'Please select a valid API key',
    ko: '사용할 수 있는 API 키를 선택해 주세요.',
  },
  'LeaderCreate.SelectKey.nextBtn.title': { en: 'Next', ko: '다음' },
  'LeaderCreate.SelectKey.supportedExchanges.title': {
    en: 'Supported exchanges',
    ko: '지원 거래소',
  },
  'LeaderCreate.SelectKey.noKeyMessage': {
    en: 'You have not connected an exchange yet.',
    ko: '연결된 거래소가 없습니다.',
  },
  'LeaderCreate.SelectKey.noKeyConnectButton': { en: 'Connect an exchange', ko: '거래소 연결' },
  'LeaderCreate.ApiKeyCard.error.alreadyLeader': {
    en: 'Already a Leader',
    ko: '이미 카피 리더로 등록된 API 키입니다.',
  },
  'LeaderCreate.ApiKeyCard.error.isABot': {
    en: 'Copying someone else',
    ko: '카피 트레이딩에 사용 중인 API 키입니다.',
  },
  'LeaderCreate.ApiKeyCard.error.notSupportedExchange': {
    en: 'Exchange not supported',
    ko: '지원하지 않는 거래소입니다.',
  },
  'LeaderCreate.ApiKeyCard.error.timeNotYet': {
    en: 'A newly created API key can only become Copy Leader after 7 days. ',
    ko: '새로 등록한 API 키는 7일이 지나야 카피 리더로 등록할 수 있습니다.',
  },
  'LeaderCreate.ApiKeyCard.error.balanceNotEnough': {
    en: 'Insufficient balance',
    ko: '자산이 부족합니다.',
  },
  'LeaderCreate.ApiKeyCard.error.blockedForSomeTime': {
    en: 'This API key is locked until {date}',
    ko: '{date}까지 카피 리더로 등록할 수 없는 API 키입니다.',
  },
  'LeaderCreate.ApiKeyCard.error.bybit.unifiedAccount': {
    en: 'Unified Trading Accounts cannot become Copy Leaders. Please generate a Standard Subaccount to continue.',
    ko: '통합 거래 계정(UTA)은 카피 리더로 등록할 수 없습니다. 일반 서브 계정을 만들어 주세요.',
  },
  'LeaderCreate.ApiKeyCard.requirements.binance': {
    en: 'Only USD(S)-M Futures is supported.',
    ko: 'USD(S)-M 선물만 지원합니다.',
  },
  'LeaderCreate.ApiKeyCard.requirements.bithumb': {
    en: 'Only the KRW market is supported.',
    ko: '원화(KRW) 마켓만 지원합니다.',
  },
  'LeaderCreate.ApiKeyCard.requirements.bybit': {
    en: 'Unified Trading Accounts are not supported.',
    ko: '통합 거래 계정(UTA)은 지원하지 않습니다.',
  },
  'LeaderCreate.ApiKeyCard.requirements.bitmex': {
    en: 'Only USDT and XBT markets are supported.',
    ko: 'USDT 및 XBT 마켓만 지원합니다.',
  },
  'LeaderCreate.ApiKeyCard.requirements.upbit': {
    en: 'Only spot trading is supported.',
    ko: '현물 거래만 지원합니다.',
  },
  'LeaderCreate.ApiKeyCard.status.valid': { en: 'Valid', ko: '사용 가능' },
  'LeaderCreate.ApiKeyCard.status.invalid': { en: 'Invalid', ko: '사용 불가' },
  'LeaderCreate.ApiKeyCard.empty.name': { en: 'No name', ko: '이름 없음' },
  'LeaderCreate.ApiKeyCard.balance.title': { en: 'Balance', ko: '자산' },
  'LeaderCreate.LeaderInformation.name.title': { en: 'Leader Name', ko: '리더 이름' },
  'LeaderCreate.LeaderInformation.name.placeholder': {
    en: 'ex. Leader_John',
    ko: '예시) Leader_John',
  },
  'LeaderCreate.LeaderInformation.name.duplicated': {
    en: 'This username is already in use, please try something different.',
    ko: '이미 등록된 이름입니다. 다른 이름을 사용해 주세요.',
  },
  'LeaderCreate.LeaderInformation.status.title': { en: 'Leader Memo', ko: '리더 메모' },
  'LeaderCreate.LeaderInformation.status.placeholder': {
    en: 'Tell your potential Copy Traders why you’re the ideal Copy Leader & provide updates throughout your Copy Leading journey!',
    ko: '나만의 강점을 소개하고 카피어에게 소식을 전해 보세요!',
  },
  'LeaderCreate.LeaderInformation.backBtn.title': { en: 'Back', ko: '이전' },
  'LeaderCreate.LeaderInformation.nextBtn.title': { en: 'Next', ko: '다음' },
  'LeaderCreate.LeaderInformation.error.emptyLeaderName': {
    en: 'Enter Leader name',
    ko: '리더 이름을 입력해 주세요.',
  },
  'LeaderCreate.LeaderInformation.error.wrongLeaderName': {
    en: 'Please enter a valid Leader name.',
    ko: '사용할 수 없는 이름입니다. 다시 입력해 주세요.',
  },
  'LeaderCreate.CopyLeaderSetUp.title': { en: 'Copy Leader Set Up', ko: '카피 리더 설정' },
  'LeaderCreate.CopyLeaderSetUp.bottomDesc': {
    en: 'These settings can be changed at any time.',
    ko: '설정은 언제든지 변경할 수 있습니다.',
  },
  'LeaderCreate.CopyLeaderMinBalance.title': { en: 'Minimum Balance Set Up', ko: '최소 자산 설정' },
  'LeaderCreate.CopyLeaderMinBalance.minimumBalance.title': {
    en: 'Minimum Balance',
    ko: '최소 자산',
  },
  'LeaderCreate.CopyLeaderMinBalance.minimumBalance.desc': {
    en: 'The minimum balance a user needs to hold in order to Copy you.',
    ko: '카피어가 카피 트레이딩을 시작하는 데 필요한 최소 자산입니다.',
  },
  'LeaderCreate.CopyLeaderMinBalance.minimumBalance.input.label': {
    en: 'Amount in USD',
    ko: '금액 (USD)',
  },
  'LeaderCreate.CopyLeaderMinBalance.overMinBalance': {
    en: 'The Copier’s minimum balance cannot be higher than your current assets ',
    ko: '최소 자산은 내 현재 자산 이하로 입력해 주세요.',
  },
  'LeaderCreate.CopyLeaderMinBalance.minimumBalance.input.desc': {
    en: 'MIN <tag bold=true color=gray>$200.00</tag> MAX <tag bold=true color=gray>$2,000.00</tag>',
    ko: '최소 <tag bold=true color=gray>$200.00</tag> 최대 <tag bold=true color=gray>$2,000.00</tag>',
  },
  'LeaderCreate.CopyLeaderMinBalance.maximumCopiers.desc': {
    en: 'The maximum number of users who can Copy you at the same time.',
    ko: '나를 동시에 카피할 수 있는 최대 인원입니다.',
  },
  'LeaderCreate.CopyLeaderMinBalance.maximumCopiers.input.label': {
    en: 'Number of Copiers',
    ko: '카피어 수',
  },
  'LeaderCreate.CopyLeaderMinBalance.maximumCopiers.input.desc': {
    en: 'MIN <tag bold=true color=gray>10</tag> MAX <tag bold=true color=gray>50</tag>',
    ko: '최소 <tag bold=true color=gray>10명</tag> 최대 <tag bold=true color=gray>50명</tag>',
  },
  'LeaderCreate.CopyLeaderMinBalance.maximumCopiers.kycWarning': {
    en: 'You must complete the KYC process to have more than 10 Copiers.',
    ko: '카피어를 10명 넘게 받으려면 KYC 절차를 완료해야 합니다.',
  },
  'LeaderCreate.CopyLeaderMaxCopiers.title': {
    en: 'Copier Quota Set Up',
    ko: '최대 카피어 수 설정',
  },
  'LeaderCreate.CopyLeaderMaxCopiers.maximumCopiers.title': {
    en: 'Copier Quota',
    ko: '최대 카피어 수',
  },
  'LeaderCreate.CopyLeaderReview.leads.already': {
    en: 'This key leads already, with the settings that were sent first.',
    ko: '이 API 키는 처음 보낸 설정 그대로 이미 카피 리더로 등록되어 있습니다.',
  },
  'LeaderCreate.CopyLeaderReview.title': {
    en: 'Review Copy Leader Set Up',
    ko: '카피 리더 설정 확인',
  },
  'LeaderCreate.CopyLeaderReview.desc': {
    en: 'Please review your settings before you start Copy Leading.',
    ko: '카피 리더를 시작하기 전에 설정을 확인해 주세요.',
  },
  'LeaderCreate.CopyLeaderReview.review.exchange.title': { en: 'Exchange', ko: '거래소' },
  'LeaderCreate.CopyLeaderReview.review.minBalance.title': {
    en: 'Minimum Balance',
    ko: '최소 자산',
  },
  'LeaderCreate.CopyLeaderReview.review.requirements.binance': {
    en: 'Only USD(S)-M Futures is supported.',
    ko: 'USD(S)-M 선물만 지원합니다.',
  },
  'LeaderCreate.CopyLeaderReview.review.requirements.bithumb': {
    en: 'Only the KRW market is supported.',
    ko: '원화(KRW) 마켓만 지원합니다.',
  },
  'LeaderCreate.CopyLeaderReview.review.requirements.bybit': {
    en: 'Unified Trading Accounts are not supported.',
    ko: '통합 거래 계정(UTA)은 지원하지 않습니다.',
  },
  'LeaderCreate.CopyLeaderReview.review.requirements.bitmex': {
    en: 'Only USDT and XBT markets are supported.',
    ko: 'USDT 및 XBT 마켓만 지원합니다.',
  },
  'LeaderCreate.CopyLeaderReview.review.requirements.upbit': {
    en: 'Only spot trading is supported.',
    ko: '현물 거래만 지원합니다.',
  },
  'LeaderCreate.CopyLeaderReview.review.leaderMessage.title': {
    en: 'Leader Memo',
    ko: '리더 메모',
  },
  'LeaderCreate.CopyLeaderReview.remind.title': {
    en: 'Make sure to keep in mind:',
    ko: '꼭 확인해 주세요',
  },
  'LeaderCreate.CopyLeaderReview.remind.option1': {
    en: 'You are entitled to <tag bold=true color=gray>earn up to {commission}%,</tag> of the profit made by your Copiers. Each Copier is asked to complete their payment <tag bold=true color=gray>once a week</tag> following the date they began Copy Trading.',
    ko: '카피어가 얻은 수익의 <tag bold=true color=gray>최대 {commission}%</tag>를 받을 수 있습니다. 카피어는 카피 트레이딩을 시작한 날을 기준으로 <tag bold=true color=gray>매주 한 번</tag> 수수료를 납부합니다.',
  },
  'LeaderCreate.CopyLeaderReview.remind.option2': {
    en: 'You can resign as a Copy Leader at any time, but you will be blocked from becoming a Copy Leader again for <tag bold=true color=gray>{days_locked} days.</tag>',
    ko: '카피 리더는 언제든지 중단할 수 있지만, 중단한 후 <tag bold=true color=gray>{days_locked}일</tag> 동안은 다시 등록할 수 없습니다.',
  },
  'LeaderCreate.CopyLeaderReview.bottomDesc': {
    en: 'You can change your Leader profile and minimum balance at any time.',
    ko: '리더 프로필과 최소 자산은 언제든지 변경할 수 있습니다.',
  },
  'LeaderCreate.CopyLeaderReview.startCopyLeader.button.title': {
    en: 'Start Copy Leading',
    ko: '카피 리더 시작',
  },
  'LeaderCreate.CopyLeaderReview.diff.desc': {
    en: "The copier's asset ratio is <tag bold=true>{value}x</tag> that of the leader.\nIf the calculated position based on this ratio is smaller than the minimum order amount, the trade may not be executed.",
    ko: '내 자산은 리더 자산의 <tag bold=true>{value}배</tag>입니다.\n이 비율로 계산한 포지션이 최소 주문 금액보다 작으면 주문이 실행되지 않을 수 있습니다.',
  },
  'LeaderCreate.CopyLeaderDone.title': { en: 'Congratulations!', ko: '축하합니다!' },
  'LeaderCreate.CopyLeaderDone.desc': {
    en: 'You are now a Copy Leader!',
    ko: '카피 리더로 등록되었습니다.',
  },
  'LeaderCreate.CopyLeaderDone.remind.title': {
    en: 'Make sure to keep in mind:',
    ko: '꼭 확인해 주세요',
  },
  'LeaderCreate.CopyLeaderDone.remind.option1': {
    en: '<tag bold=true color=gray>Being a Copy Leader is a responsibility</tag>, and we hope you will be conscious of that.',
    ko: '<tag bold=true color=gray>카피 리더에게는 책임이 따릅니다.</tag> 내 거래가 카피어의 자산에도 영향을 준다는 점을 기억해 주세요.',
  },
  'LeaderCreate.CopyLeaderDone.remind.option2': {
    en: 'You will earn up to <tag bold=true color=gray>15%</tag> of the profits made by your Copiers. Each Copier is asked to complete their payment <tag bold=true color=gray>once a week</tag> following the date they began Copy Trading.',
    ko: '카피어가 얻은 수익의 <tag bold=true color=gray>최대 15%</tag>를 받습니다. 카피어는 카피 트레이딩을 시작한 날을 기준으로 <tag bold=true color=gray>매주 한 번</tag> 수수료를 납부합니다.',
  },
  'LeaderCreate.CopyLeaderDone.remind.option3': {
    en: 'You can see your earned profits in the <tag bold=true color=gray>Leader Dashboard</tag>.',
    ko: '수익금은 <tag bold=true color=gray>리더 현황</tag>에서 확인할 수 있습니다.',
  },
  'LeaderCreate.CopyLeaderDone.remind.option4': {
    en: 'If you’d like to increase your Copiers, you must complete <tag bold=true color=gray>the KYC process</tag> on the app.',
    ko: '최대 카피어 수를 늘리려면 KYC 절차를 완료해야 합니다.',
  },
  'LeaderCreate.CopyLeaderDone.done': { en: 'I understand!', ko: '확인했습니다' },
})
