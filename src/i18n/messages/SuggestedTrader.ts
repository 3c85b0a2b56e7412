import { defineMessages } from '../defineMessages'

export const SuggestedTrader = defineMessages({
  'SuggestedTrader.SuggestedTrader.title': { en: 'Suggested Traders', ko: '추천 트레이더' },
  'SuggestedTrader.SuggestedTrader.empty': {
    en: 'Unable to load Suggested Traders.\nPlease try again later.',
    ko: '추천 트레이더 목록을 불러올 수 없습니다.\n잠시 후 다시 시도해주세요.',
  },
  'SuggestedTrader.SuggestedDescribeItem.title': {
    en: 'Traders you might want to watch.',
    ko: '주목할 만한 트레이더',
  },
  'SuggestedTrader.SuggestedDescribeItem.desc': {
    en: 'Followers can receive real-time trading notifications.',
    ko: '구독하면 거래 알림을 실시간으로 받을 수 있습니다.',
  },
  'SuggestedTrader.SuggestedTraderItem.copy': { en: 'Copy', ko: '카피' },
  'SuggestedTrader.SuggestedTraderItem.privacy': {
    en: 'Follow to see a detailed portfolio.',
    ko: '구독하면 상세 포트폴리오를 볼 수 있습니다.',
  },
  'SuggestedTrader.SuggestedTraderItem.balance': { en: 'Balance', ko: '자산' },
  'SuggestedTrader.SuggestedTraderItem.score': { en: 'Profit(30d)', ko: '손익(30일)' },
  'SuggestedTrader.SuggestedTraderItem.mdd': { en: 'MDD', ko: 'MDD' },
  'SuggestedTrader.SuggestedTraderItem.subscribe': { en: 'Follow', ko: '구독하기' },
  'SuggestedTrader.SuggestedTraderItem.subscribing': { en: 'Following', ko: '구독 중' },
})
