import { defineMessages } from '../defineMessages'

export const CopyLeadingHistory = defineMessages({
  'CopyLeadingHistory.title': { en: 'Payment History', ko: '정산 내역' },
  'CopyLeadingHistory.total.earning': { en: 'Combined Total Income', ko: '총 수익금' },
  'CopyLeadingHistory.empty': { en: 'No payment history.', ko: '정산 내역이 없습니다.' },
})
