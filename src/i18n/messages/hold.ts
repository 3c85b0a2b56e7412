import { defineMessages } from '../defineMessages'

export const hold = defineMessages({
  'hold.title': { en: 'Hold on a second..!', ko: '잠깐만요..!' },
})
