import { defineMessages } from '../defineMessages'

export const Toast = defineMessages({
  'Toast.PointRewardToast.title': { en: 'You got {point}LP!', ko: '{point}LP가 지급되었습니다!' },
})
