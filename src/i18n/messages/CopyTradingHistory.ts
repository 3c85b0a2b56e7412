import { defineMessages } from '../defineMessages'

export const CopyTradingHistory = defineMessages({
  'CopyTradingHistory.title': { en: 'Copy History', ko: '카피 내역' },
  'CopyTradingHistory.total.earning': { en: 'Total Earnings: ', ko: '누적 손익: ' },
  'CopyTradingHistory.earning': { en: 'Earnings', ko: '손익' },
  'CopyTradingHistory.empty': {
    en: 'No Copy Trading history.',
    ko: '카피 트레이딩 내역이 없습니다.',
  },
})
