import { defineMessages } from '../defineMessages'

export const Network = defineMessages({
  'Network.check.alert.message': {
    en: 'You’re offline. Please check your internet connection and try again.',
    ko: '인터넷에 연결되어 있지 않습니다. 네트워크 상태를 확인한 후 다시 시도해 주세요.',
  },
})
