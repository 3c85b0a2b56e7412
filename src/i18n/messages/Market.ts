import { defineMessages } from '../defineMessages'

export const Market = defineMessages({
  'Market.Market.title': { en: 'Price Alert', ko: '가격 알림' },
  'Market.Market.header.price.alert.setting': { en: 'Price Alert Settings', ko: '가격 알림 설정' },
  'Market.Market.header.price.alert.btn': { en: 'Alert', ko: '알림' },
  'Market.MarketPriceHeader.column.symbol': { en: 'Token', ko: '토큰' },
  'Market.MarketPriceHeader.column.volume': { en: 'Vol(24h)', ko: '거래대금(24h)' },
  'Market.MarketPriceHeader.column.price': { en: 'Price', ko: '현재가' },
  'Market.MarketPriceHeader.column.change': { en: 'Change(24h)', ko: '등락률(24h)' },
})
