import { defineMessages } from '../defineMessages'

export const CopierHistory = defineMessages({
  'CopierHistory.empty.text': { en: 'No data available.', ko: '데이터가 없습니다.' },
})
