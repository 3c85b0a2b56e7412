import { defineMessages } from '../defineMessages'

export const info = defineMessages({
  'info.title': { en: 'Information', ko: '안내' },
})
