/*
 * Holds the English and Korean wording for the share dialog: its targets, the save and cancel
 * buttons, the failure messages and the notice after a picture has been saved.
 */
import { defineMessages } from '../defineMessages'

/**
 * Making the picture, sharing it and saving it each have their own failure text, so the user can
 * tell which step went wrong. The first two ask the user to try again, while the save failure only
 * reports the result. None of these strings takes a placeholder, so they can be shown without
 * passing values.
 */
export const ShareModal = defineMessages({
  'ShareModal.timeline.text': { en: 'Timeline', ko: '타임라인' },
  'ShareModal.sns.text': { en: 'SNS', ko: 'SNS' },
  'ShareModal.saveImage.text': { en: 'Save Image', ko: '이미지 저장' },
  'ShareModal.cancel.button.text': { en: 'Cancel', ko: '취소' },
  'ShareModal.error.picture': {
    en: "The picture couldn't be made. Please try again.",
    ko: '이미지를 만들지 못했습니다. 다시 시도해 주세요.',
  },
  'ShareModal.error.share': {
    en: "The picture couldn't be shared. Please try again.",
    ko: '이미지를 공유하지 못했습니다. 다시 시도해 주세요.',
  },
  'ShareModal.error.save': {
    en: "The picture couldn't be saved to your gallery.",
    ko: '이미지를 갤러리에 저장하지 못했습니다.',
  },
  'ShareModal.save.Image.toast.text': {
    en: 'Photo saved to gallery.',
    ko: '이미지를 갤러리에 저장했습니다.',
  },
})
