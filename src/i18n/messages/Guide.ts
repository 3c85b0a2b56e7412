import { defineMessages } from '../defineMessages'

export const Guide = defineMessages({
  'Guide.Guide.new.leaderboard': {
    en: 'Connect with over 100,000 traders on the Leaderboard',
    ko: '리더보드에서 10만 명이 넘는 트레이더를 만나 보세요',
  },
  'Guide.Guide.new.portfolio': {
    en: 'Manage all of your exchanges in one single portfolio ',
    ko: '여러 거래소의 자산을 하나의 포트폴리오로 관리하세요',
  },
  'Guide.Guide.new.copytrading': {
    en: 'Mirror the same moves of expert traders with Copy Trading',
    ko: '카피 트레이딩으로 전문 트레이더의 거래를 그대로 따라 해 보세요',
  },
  'Guide.Guide.next.btn': { en: 'Next', ko: '다음' },
  'Guide.Guide.start.btn': { en: 'Get started with Quillorn', ko: '퀼론 시작하기' },
})
