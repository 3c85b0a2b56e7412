import { defineMessages } from '../defineMessages'

export const Earning = defineMessages({
  'Earning.page.title': { en: 'Earnings', ko: '손익' },
  'Earning.page.menu.daily.text': { en: 'Daily', ko: '일별' },
  'Earning.page.menu.monthly.text': { en: 'Monthly', ko: '월별' },
  'Earning.page.daily.empty.text': { en: 'No data available.', ko: '데이터가 없습니다.' },
  'Earning.page.monthly.empty.text': {
    en: 'No monthly data has been recorded yet. ',
    ko: '아직 월별 데이터가 없습니다.',
  },
  'Earning.page.all.api': { en: 'All APIs', ko: '전체 API 키' },
  'Earning.page.timestamp': {
    en: 'Updated daily at {localtime} ({utc})',
    ko: '매일 {localtime} 업데이트 ({utc})',
  },
  'Earning.LeaderPage.title': { en: 'Earnings', ko: '손익' },
})
