import { defineMessages } from '../defineMessages'

export const Tooltip = defineMessages({
  'Tooltip.adjustProfit': {
    en: 'Check your aProfit, a profit rate adjusted for deposits and withdrawals.',
    ko: '입출금의 영향을 제외한 보정 수익률을 확인해 보세요.',
  },
  'Tooltip.adjustPnL': {
    en: 'See this trader’s earnings as aPnL, which makes accounts of any size comparable.',
    ko: '보정 손익으로 이 트레이더의 손익 흐름을 확인해 보세요.',
  },
  'Tooltip.timelinePromotion': {
    en: 'Earn LP for likes and posts',
    ko: '좋아요 누르고 글 쓰면 LP 적립',
  },
})
