import { defineMessages } from '../defineMessages'

export const CopyLeader = defineMessages({
  'CopyLeader.CopyLeader.leader.requirements': { en: 'Requirements:', ko: '카피 조건:' },
  'CopyLeader.CopyLeader.leader.min.balance': { en: 'Min. Balance', ko: '최소 자산' },
  'CopyLeader.CopyLeader.leader.start': { en: 'Leader since: {date}', ko: '리더 시작일: {date}' },
  'CopyLeader.CopyLeader.leader.stop': { en: 'Leader Stopped: {date}', ko: '리더 중단일: {date}' },
  'CopyLeader.CopyLeader.leader.stop.placeholder': {
    en: 'Leader Stopped: -',
    ko: '리더 중단일: -',
  },
  'CopyLeader.CopyLeader.header.copyBtn.title': {
    en: 'Start Copy Trading',
    ko: '카피 트레이딩 시작',
  },
  'CopyLeader.CopyLeader.header.copyBtn.disable.title': {
    en: 'Copy Trading Unavailable',
    ko: '카피 트레이딩 불가',
  },
  'CopyLeader.CopyLeader.header.leader.memo': { en: 'Leader Memo', ko: '리더 메모' },
  'CopyLeader.CopyLeader.header.leader.memo.empty.text': {
    en: 'The Leader has not written a memo.',
    ko: '리더가 작성한 메모가 없습니다.',
  },
  'CopyLeader.CopyLeader.header.leader.memo.translate': { en: 'Translation', ko: '번역 보기' },
  'CopyLeader.CopyLeader.header.leader.memo.origin': { en: 'See Original', ko: '원문 보기' },
  'CopyLeader.CopyLeader.header.leader.memo.edit': { en: 'Edit', ko: '수정' },
  'CopyLeader.CopyLeader.header.leader.memo.empty': {
    en: 'Tell your potential Copy Traders why you’re the ideal Copy Leader & provide updates throughout your Copy Leading journey!',
    ko: '나만의 강점을 소개하고 카피어에게 소식을 전해 보세요!',
  },
  'CopyLeader.CopyLeader.profit.all': { en: 'All Time Profit', ko: '누적 수익률' },
  'CopyLeader.CopyLeader.profitStatus.24h.title': { en: '24 Hours', ko: '24시간' },
  'CopyLeader.CopyLeader.profitStatus.30d.title': { en: '30 Days', ko: '30일' },
  'CopyLeader.CopyLeader.profitStatus.all.title': { en: 'All', ko: '전체' },
  'CopyLeader.CopyLeader.progressChart.mdd.title': { en: 'MDD', ko: 'MDD' },
  'CopyLeader.CopyLeader.progressChart.traderPerDay.title': {
    en: 'Trades/Day',
    ko: '일평균 거래',
  },
  'CopyLeader.CopyLeader.progressChart.winsLoss.title': { en: 'Win/Loss Ratio', ko: '승률' },
  'CopyLeader.CopyLeader.leader.balance': { en: 'Current Balance', ko: '현재 자산' },
  'CopyLeader.CopyLeader.assets.title': { en: 'Current Assets', ko: '보유 자산' },
  'CopyLeader.CopyLeader.assets.totalBalance.title': { en: 'Total Balance', ko: '총 자산' },
  'CopyLeader.CopyLeader.positions.title': { en: 'Current Position', ko: '보유 포지션' },
  'CopyLeader.CopyLeader.history.title': { en: 'History', ko: '거래 내역' },
  'CopyLeader.CopyLeader.history.more': { en: 'See Full History', ko: '거래 내역 전체 보기' },
  'CopyLeader.CopyLeader.dailyPnl.title': { en: 'Earnings (Daily)', ko: '일별 손익' },
  'CopyLeader.CopyLeader.dailyPnl.more': { en: 'See All Earnings', ko: '손익 전체 보기' },
  'CopyLeader.PayInvoice.title': { en: 'Start Copy Trading', ko: '카피 트레이딩 시작' },
  'CopyLeader.PayInvoice.desc': {
    en: 'Your account has an unpaid invoice. Please complete your payment to begin Copy Trading again.',
    ko: '미납 청구서가 있습니다. 청구서를 납부하면 카피 트레이딩을 다시 시작할 수 있습니다.',
  },
  'CopyLeader.PayInvoice.btn': { en: 'Pay Invoice', ko: '청구서 납부' },
  'CopyLeader.empty.text': {
    en: 'The user has stopped Copy Leading.',
    ko: '카피 리더를 중단한 사용자입니다.',
  },
})
