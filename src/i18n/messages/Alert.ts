import { defineMessages } from '../defineMessages'

export const Alert = defineMessages({
  'Alert.cancel.button.title': { en: 'Cancel', ko: '취소' },
  'Alert.confirm.button.title': { en: 'Confirm', ko: '확인' },
  'Alert.text.about': { en: '{name}: {text}', ko: '{name}: {text}' },
  'Alert.ZelReviewModal.review.title': {
    en: 'Hey {name}, are you enjoying Quillorn?',
    ko: '{name} 님, 퀼론이 마음에 드시나요?',
  },
  'Alert.ZelReviewModal.review.confirm': { en: 'Yes!', ko: '좋아요!' },
  'Alert.ZelReviewModal.review.cancel': { en: 'Not really', ko: '아쉬워요' },
})
