import { defineMessages } from '../defineMessages'

export const UpdateModal = defineMessages({
  'UpdateModal.title': {
    en: 'A new version has been released!',
    ko: '새 버전이 나왔습니다!',
  },
  'UpdateModal.dsc': {
    en: 'A new version is now available.\nClick to update.',
    ko: '더 편리하고 안정적인 퀼론을 이용하려면 최신 버전으로 업데이트해 주세요.',
  },
  'UpdateModal.button': { en: 'Update', ko: '업데이트' },
})
