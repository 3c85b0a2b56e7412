import { defineMessages } from '../defineMessages'

export const Community = defineMessages({
  'Community.daily.report.button': { en: 'Share your daily report', ko: '데일리 리포트 공유하기' },
})
