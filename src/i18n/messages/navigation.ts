import { defineMessages } from '../defineMessages'

export const navigation = defineMessages({
  'navigation.Main.leaderboard': { en: 'Leaderboard', ko: '리더보드' },
  'navigation.Main.community': { en: 'Timeline', ko: '타임라인' },
  'navigation.Main.copyTrading': { en: 'Copy Trading', ko: '카피 트레이딩' },
  'navigation.Main.profile': { en: 'Portfolio', ko: '포트폴리오' },
  'navigation.Main.account': { en: 'Account', ko: '내 계정' },
})
