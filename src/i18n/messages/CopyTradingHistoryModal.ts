import { defineMessages } from '../defineMessages'

export const CopyTradingHistoryModal = defineMessages({
  'CopyTradingHistoryModal.title': { en: 'Copy History', ko: '카피 내역' },
  'CopyTradingHistoryModal.summary': { en: 'Asset Summary', ko: '자산 요약' },
  'CopyTradingHistoryModal.period': { en: 'Period', ko: '기간' },
  'CopyTradingHistoryModal.initial.balance': { en: 'Initial Balance', ko: '초기자본' },
  'CopyTradingHistoryModal.deposit': { en: 'Deposits', ko: '입금' },
  'CopyTradingHistoryModal.withdraw': { en: 'Withdrawals', ko: '출금' },
  'CopyTradingHistoryModal.profit': { en: 'Profits', ko: '손익' },
  'CopyTradingHistoryModal.current.balance': { en: 'Current Balance', ko: '현재 자산' },
})
