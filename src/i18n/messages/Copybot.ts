import { defineMessages } from '../defineMessages'

export const Copybot = defineMessages({
  'Copybot.DailyPnlItem.date.format': { en: 'MMM dd, yyyy', ko: 'yyyy-MM-dd' },
  'Copybot.Copybot.header.date.title': { en: 'Copying since: {date}', ko: '카피 시작일: {date}' },
  'Copybot.Copybot.status.running': { en: 'Running', ko: '진행 중' },
  'Copybot.Copybot.status.paused': { en: 'Stopped', ko: '중단됨' },
  'Copybot.Copybot.header.invoice.date.title': { en: 'Invoice: ', ko: '발행일: ' },
  'Copybot.Copybot.header.invoice.title': { en: 'Invoice: ', ko: '청구서: ' },
  'Copybot.Copybot.header.invoice.generating': { en: 'Generating invoice', ko: '청구서 준비 중' },
  'Copybot.Copybot.header.invoice.pay.completed': { en: 'Payment completed', ko: '납부 완료' },
  'Copybot.Copybot.header.invoice.next.payment': {
    en: 'Expected Invoice <tag bold=true>{value}</tag>',
    ko: '예상 청구액 <tag bold=true>{value}</tag>',
  },
  'Copybot.Copybot.header.resume': { en: 'Resume', ko: '다시 시작' },
  'Copybot.Copybot.status.paused.reason.period-ended': {
    en: 'Copy Trading period has ended. <tag underline=true>Pay Invoice</tag> to resume.',
    ko: '카피 트레이딩 이용 기간이 끝났습니다. 다시 시작하려면 <tag underline=true>청구서를 납부</tag>해 주세요.',
  },
  'Copybot.Copybot.status.paused.reason.user-self': {
    en: 'Copy Trading period has ended.',
    ko: '카피 트레이딩을 직접 중단했습니다.',
  },
  'Copybot.Copybot.status.paused.reason.user-self.invoice': {
    en: 'You chose to end your Copy Trading period. <tag underline=true>Invoice</tag> is now due.',
    ko: '카피 트레이딩을 직접 중단했습니다. <tag underline=true>청구서</tag>를 납부해 주세요.',
  },
  'Copybot.Copybot.status.paused.reason.stop-loss': {
    en: 'Copy Trading has been stopped because your <tag color=red>Stop Loss</tag> has been triggered.',
    ko: '<tag color=red>손절</tag> 기준에 도달해 카피 트레이딩이 중단되었습니다.',
  },
  'Copybot.Copybot.status.paused.reason.take-profit': {
    en: '<tag color=primary>Take-Profit</tag> has been triggered. Copy Trading has been stopped. <tag underline=true>Pay Invoice</tag> to resume.',
    ko: '<tag color=primary>익절</tag> 기준에 도달해 카피 트레이딩이 중단되었습니다. 다시 시작하려면 <tag underline=true>청구서를 납부</tag>해 주세요.',
  },
  'Copybot.Copybot.status.paused.reason.leader-left': {
    en: 'The Copy Leader no longer meets the requirements for Copy Trading.',
    ko: '리더가 카피 리더 조건을 충족하지 못해 카피 트레이딩이 중단되었습니다.',
  },
  'Copybot.Copybot.status.paused.reason.leader-left.invoice': {
    en: 'The Copy Leader no longer meets the requirements for Copy Trading. <tag underline=true>Invoice</tag> is now due.',
    ko: '리더가 카피 리더 조건을 충족하지 못해 카피 트레이딩이 중단되었습니다. <tag underline=true>청구서</tag>를 납부해 주세요.',
  },
  'Copybot.Copybot.status.paused.reason.user-balance': {
    en: 'Your balance no longer meets the minimum requirements for Copy Trading.',
    ko: '자산이 최소 금액보다 적어 카피 트레이딩이 중단되었습니다.',
  },
  'Copybot.Copybot.status.paused.reason.user-key': {
    en: 'Copy Trading has been stopped due to an error with your API key. Close any of your open positions manually.',
    ko: 'API 키 오류로 카피 트레이딩이 중단되었습니다. 보유 중인 포지션은 직접 종료해 주세요.',
  },
  'Copybot.Copybot.status.paused.reason.user-key.invoice': {
    en: 'Copy Trading has been stopped due to an error with your API key, close any of your open positions manually. <tag underline=true>Invoice</tag> is now due.',
    ko: 'API 키 오류로 카피 트레이딩이 중단되었습니다. 보유 중인 포지션은 직접 종료하고 <tag underline=true>청구서</tag>를 납부해 주세요.',
  },
  'Copybot.Copybot.status.paused.reason.no-pro-ip': {
    en: 'Your PRO IP encountered a problem, Copy Trading has been stopped. ',
    ko: 'PRO IP에 문제가 있어 카피 트레이딩이 중단되었습니다.',
  },
  'Copybot.Copybot.status.paused.reason.no-pro-ip.invoice': {
    en: 'An error occurred with your PRO IP key, Copy Trading has been stopped. <tag underline=true>Invoice</tag> is now due. ',
    ko: 'PRO IP에 문제가 있어 카피 트레이딩이 중단되었습니다. <tag underline=true>청구서</tag>를 납부해 주세요.',
  },
  'Copybot.Copybot.header.current.balance': { en: 'Current Balance', ko: '현재 자산' },
  'Copybot.Copybot.header.total.earnings': { en: 'Total Earnings', ko: '누적 손익' },
  'Copybot.Copybot.header.today.earnings': { en: 'Last 24h Earnings', ko: '최근 24시간 손익' },
  'Copybot.Copybot.loss.policy.applied': {
    en: 'Loss recovery policy applied',
    ko: '손실 보상 정책 적용 중',
  },
  'Copybot.Copybot.assets.title': { en: 'Current Assets', ko: '보유 자산' },
  'Copybot.Copybot.assets.totalBalance': { en: 'Total Balance', ko: '총 자산' },
  'Copybot.Copybot.warning.binance': {
    en: 'Only USD(S)-M Futures is supported.',
    ko: 'USD(S)-M 선물만 지원합니다.',
  },
  'Copybot.Copybot.warning.bitmex': {
    en: 'Only USDT and XBT markets are supported.',
    ko: 'USDT 및 XBT 마켓만 지원합니다.',
  },
  'Copybot.Copybot.warning.bithumb': {
    en: 'Only the KRW market is supported.',
    ko: '원화(KRW) 마켓만 지원합니다.',
  },
  'Copybot.Copybot.stats.title': { en: 'Asset Summary', ko: '자산 요약' },
  'Copybot.Copybot.stats.startBalance.title': { en: 'Initial Balance', ko: '초기자본' },
  'Copybot.Copybot.stats.deposit.title': { en: 'Deposit', ko: '입금' },
  'Copybot.Copybot.stats.withdraw.title': { en: 'Withdraw', ko: '출금' },
  'Copybot.Copybot.stats.currentBalance.title': { en: 'Current Balance', ko: '현재 자산' },
  'Copybot.Copybot.stats.pnl': { en: 'Profit', ko: '손익' },
  'Copybot.Copybot.history.title': { en: 'History', ko: '거래 내역' },
  'Copybot.Copybot.trading.no.position': { en: 'No positions', ko: '보유 중인 포지션이 없습니다.' },
  'Copybot.Copybot.trading.no.history': { en: 'No data available.', ko: '데이터가 없습니다.' },
  'Copybot.Copybot.trading.no.earnings': { en: 'No data available.', ko: '데이터가 없습니다.' },
  'Copybot.Copybot.leader.position': { en: 'Leader Position', ko: '리더 포지션' },
  'Copybot.Copybot.leader.compare': { en: 'Compare', ko: '비교하기' },
  'Copybot.Copybot.trading.options.title': { en: 'Copy Trade Settings', ko: '카피 트레이딩 설정' },
  'Copybot.Copybot.trading.options.stoploss': { en: 'Stop-Loss', ko: '손절' },
  'Copybot.Copybot.trading.options.takeprofit': { en: 'Take-Profit', ko: '익절' },
  'Copybot.Copybot.trading.options.mirrormode': { en: 'Mirror Mode', ko: '미러링' },
  'Copybot.Copybot.trading.options.mirrormode.on': { en: 'ON', ko: 'ON' },
  'Copybot.Copybot.trading.options.mirrormode.off': { en: 'OFF', ko: 'OFF' },
  'Copybot.Copybot.trading.settingModal.title': { en: 'Change settings', ko: '설정 변경' },
  'Copybot.Copybot.trading.settingModal.stopLoss.btn': { en: 'Stop-Loss Set Up', ko: '손절 설정' },
  'Copybot.Copybot.trading.settingModal.takeProfit.btn': {
    en: 'Take-Profit Set Up',
    ko: '익절 설정',
  },
  'Copybot.Copybot.trading.invoice.title': {
    en: 'Copy Trading Invoice',
    ko: '카피 트레이딩 청구서',
  },
  'Copybot.Copybot.trading.invoice.date': {
    en: 'Every <tag bold=true>{day}</tag> {hours}:{minutes}',
    ko: '매주 <tag bold=true>{day}</tag> {hours}:{minutes}',
  },
  'Copybot.Copybot.trading.invoice.charge': { en: 'Pre-Pay', ko: '미리 충전' },
  'Copybot.Copybot.trading.invoice.amount': {
    en: 'Expected Invoice <tag bold=true>{value}</tag>',
    ko: '예상 청구액 <tag bold=true>{value}</tag>',
  },
  'Copybot.Copybot.trading.paused.time': {
    en: 'Copy Trading has been stopped\n{date}',
    ko: '카피 트레이딩이 중단되었습니다.\n{date}',
  },
  'Copybot.Copybot.trading.invoiceInfoModal.title': {
    en: 'Copy Trading Invoice',
    ko: '카피 트레이딩 청구서',
  },
  'Copybot.Copybot.trading.invoiceInfoModal.content.header': {
    en: 'Invoices are issued every 7 days if you have made a profit, and are paid from your Quillorn wallet. If your wallet does not cover an invoice, Copy Trading will stop and all positions will be closed. You can start again once the invoice has been paid.',
    ko: '수익이 나면 7일마다 청구서가 발행되고, 퀼론 지갑에서 납부됩니다. 지갑 잔액이 부족하면 카피 트레이딩이 중단되고 모든 포지션이 종료됩니다. 청구서를 납부하면 다시 시작할 수 있습니다.',
  },
  'Copybot.Copybot.trading.invoiceInfoModal.expected.title': {
    en: 'Expected Invoice',
    ko: '예상 청구액',
  },
  'Copybot.Copybot.trading.invoiceInfoModal.expected.desc': {
    en: 'This is an estimate based on your current profits. The final amount may differ.',
    ko: '현재 수익을 기준으로 계산한 금액이며, 최종 청구액과 다를 수 있습니다.',
  },
  'Copybot.Copybot.trading.invoiceInfoModal.prepay.title': {
    en: 'Top-Up to Pre-Pay',
    ko: '지갑 미리 충전하기',
  },
  'Copybot.Copybot.trading.invoiceInfoModal.prepay.desc': {
    en: 'Top up your wallet before an invoice is issued to avoid any interruptions to your Copy Trading.',
    ko: '청구서가 발행되기 전에 지갑을 충전해 두면 미납으로 중단되는 일을 막을 수 있습니다.',
  },
  'Copybot.Copybot.trading.invoiceInfoModal.see.more': {
    en: 'For more questions, take a look at <tag bold=true underline=true link=copyTrading>the Copy Trading Invoice FAQ</tag>.',
    ko: '더 궁금한 점은 <tag bold=true underline=true link=copyTrading>카피 트레이딩 청구서 FAQ</tag>에서 확인해 주세요.',
  },
  'Copybot.Copybot.trading.invoiceInfoModal.wallet': { en: 'Wallet', ko: '지갑' },
  'Copybot.Copybot.stopBotBtn.title': { en: 'Stop Copy Trading', ko: '카피 트레이딩 중단' },
  'Copybot.Copybot.stop.success.toast': {
    en: 'Copy Trading has been suspended.',
    ko: '카피 트레이딩이 중단되었습니다.',
  },
  'Copybot.Copybot.stop.open': {
    en: '{count, plural, =1 {One position stays} other {# positions stay}} open.',
    ko: '포지션 {count}개는 그대로 유지됩니다.',
  },
  'Copybot.Copybot.stop.still.open': {
    en: 'Copy Trading has been suspended, but {count, plural, =1 {one position is} other {# positions are}} still open. Please check your exchange account.',
    ko: '카피 트레이딩은 중단되었지만 포지션 {count}개가 아직 열려 있습니다. 거래소 계정을 확인해 주세요.',
  },
  'Copybot.Copybot.stop.maybe.open': {
    en: 'Copy Trading has been suspended, but positions may still be open. Please check your exchange account.',
    ko: '카피 트레이딩은 중단되었지만 포지션이 아직 열려 있을 수 있습니다. 거래소 계정을 확인해 주세요.',
  },
  'Copybot.Copybot.unlink.done': {
    en: 'The copy has been unlinked.',
    ko: '연결이 해제되었습니다.',
  },
  'Copybot.Copybot.unlinkBotBtn.title': { en: 'Unlink', ko: '연결 해제' },
  'Copybot.Copybot.unlink.question': {
    en: 'Unlink {name}?',
    ko: '{name} 연결을 해제할까요?',
  },
  'Copybot.Copybot.unlink.key': {
    en: '{key} will stop copying for good.',
    ko: '{key}의 카피가 완전히 종료됩니다.',
  },
  'Copybot.Copybot.closing.positions': {
    en: '{count, plural, =1 {This position} other {These # positions}} will be closed:',
    ko: '다음 포지션 {count}개가 종료됩니다.',
  },
  'Copybot.Copybot.closing.none': {
    en: 'No positions are open.',
    ko: '보유 중인 포지션이 없습니다.',
  },
  'Copybot.Copybot.closing.unknown': {
    en: 'All positions that are still open will be closed.',
    ko: '보유 중인 포지션이 모두 종료됩니다.',
  },
  'Copybot.Copybot.closing.long': { en: '{symbol} Long {amount}', ko: '{symbol} 롱 {amount}' },
  'Copybot.Copybot.closing.short': { en: '{symbol} Short {amount}', ko: '{symbol} 숏 {amount}' },
  'Copybot.Copybot.resumeBotBtn.title': { en: 'Resume', ko: '다시 시작' },
  'Copybot.Copybot.payInvoice.title': { en: 'Pay Invoice', ko: '청구서 납부' },
  'Copybot.Copybot.payInvoice.dsc': {
    en: 'If you have already paid this invoice, hit <tag underline=true>refresh</tag> to see changes. ',
    ko: '이미 납부했다면 <tag underline=true>새로고침</tag>해 주세요. ',
  },
  'Copybot.Copybot.loss.policy.part.one': { en: '', ko: '이 리더를 카피하면 ' },
  'Copybot.Copybot.loss.policy.part.two': { en: 'Loss recovery policy ', ko: '손실 보상 정책 ' },
  'Copybot.Copybot.loss.policy.part.three': {
    en: ' will apply when Copying this Leader.',
    ko: ' 이 적용됩니다.',
  },
  'Copybot.Copybot.LossRecoveryModal.title': { en: 'Loss Recovery Policy', ko: '손실 보상 정책' },
  'Copybot.Copybot.LossRecoveryModal.amount': { en: 'Loss', ko: '이전 손실금' },
  'Copybot.Copybot.LossRecoveryModal.word': {
    en: 'What is the loss recovery policy?',
    ko: '손실 보상 정책이란?',
  },
  'Copybot.Copybot.LossRecoveryModal.word.dsc': {
    en: 'You previously incurred losses while Copying this Leader. You will not be invoiced until those losses have been recovered, in line with your previous high-water mark.\n\nThis policy will only apply if you begin Copying the same Leader again within 30 days of your last Copy Trading period.',
    ko: '지난번에 이 리더를 카피했을 때 손실이 있었습니다. 손실을 모두 회복해 이전 최고 수익(하이 워터마크)을 넘을 때까지 청구서가 발행되지 않습니다.\n\n마지막 카피 트레이딩이 끝난 후 30일 이내에 같은 리더를 다시 카피할 때만 적용됩니다.',
  },
  'Copybot.Copybot.LossRecoveryTooltip.word': { en: 'Loss Recovery Policy ', ko: '손실 보상 정책' },
  'Copybot.Copybot.LossRecoveryTooltip.word.desc': {
    en: 'You previously incurred losses while Copying this Leader. You will not be invoiced until those losses have been recovered, in line with your previous high-water mark.\n\nThis policy will only apply if you begin Copying the same Leader again within 30 days of your last Copy Trading period.\n\n<tag bold=true color=blue>Loss: {value}</tag>',
    ko: '지난번에 이 리더를 카피했을 때 손실이 있었습니다. 손실을 모두 회복해 이전 최고 수익(하이 워터마크)을 넘을 때까지 청구서가 발행되지 않습니다.\n\n마지막 카피 트레이딩이 끝난 후 30일 이내에 같은 리더를 다시 카피할 때만 적용됩니다.\n\n<tag bold=true color=blue>이전 손실금: {value}</tag>',
  },
  'Copybot.LeaderCompareModal.assets.title': { en: 'Assets', ko: '자산' },
  'Copybot.LeaderCompareModal.assets.you.title': { en: 'Me', ko: '나' },
  'Copybot.LeaderCompareModal.assets.leader.title': { en: 'Leader', ko: '리더' },
  'Copybot.LeaderCompareModal.points.title': { en: 'Compare', ko: '포지션 비교' },
  'Copybot.LeaderCompareModal.points.you.title': { en: 'Me', ko: '나' },
  'Copybot.LeaderCompareModal.points.leader.title': { en: 'Leader', ko: '리더' },
  'Copybot.LeaderCompareModal.info.title': {
    en: 'Updates could take up to 30 seconds to appear.',
    ko: '변경 내용이 반영되기까지 최대 30초 걸릴 수 있습니다.',
  },
})
