import { defineMessages } from '../defineMessages'

export const ShareModal = defineMessages({
  'ShareModal.timeline.text': { en: 'Timeline', ko: '타임라인' },
  'ShareModal.sns.text': { en: 'SNS', ko: 'SNS' },
  'ShareModal.saveImage.text': { en: 'Save Image', ko: '이미지 저장' },
  'ShareModal.cancel.button.text': { en: 'Cancel', ko: '취소' },
  'ShareModal.save.Image.toast.text': {
    en: 'Photo saved to gallery.',
    ko: '이미지를 갤러리에 저장했습니다.',
  },
})
