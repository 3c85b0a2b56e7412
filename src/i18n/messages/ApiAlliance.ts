import { defineMessages } from '../defineMessages'

export const ApiAlliance = defineMessages({
  'ApiAlliance.header': { en: 'Connect an Exchange ', ko: '거래소 연결' },
})
