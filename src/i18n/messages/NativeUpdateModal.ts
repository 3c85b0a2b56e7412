import { defineMessages } from '../defineMessages'

export const NativeUpdateModal = defineMessages({
  'NativeUpdateModal.minimum.title': { en: 'Update Required', ko: '업데이트가 필요합니다' },
  'NativeUpdateModal.minimum.body': {
    en: 'Thank you for using Quillorn. To ensure a positive user experience, please update your app to the latest version.',
    ko: '퀼론을 이용해 주셔서 감사합니다. 안정적인 서비스 이용을 위해 최신 버전으로 업데이트해 주세요.',
  },
  'NativeUpdateModal.recent.title': { en: 'New Version Available', ko: '새 버전이 나왔습니다' },
  'NativeUpdateModal.recent.body': {
    en: 'We’ve improved our app by incorporating your feedback. Update now to experience an enhanced Quillorn.',
    ko: '보내 주신 의견을 반영해 앱을 개선했습니다. 지금 업데이트하고 더 나아진 퀼론을 이용해 보세요.',
  },
  'NativeUpdateModal.confirm.button': { en: 'Update ', ko: '업데이트' },
})
