import { defineMessages } from '../defineMessages'

export const LeaderEditStatus = defineMessages({
  'LeaderEditStatus.LeaderEditStatus.title': { en: 'Leader Profile', ko: '리더 프로필' },
  'LeaderEditStatus.LeaderEditStatus.name.title': { en: 'Leader Name', ko: '리더 이름' },
  'LeaderEditStatus.LeaderEditStatus.name.placeholder': {
    en: 'ex. Leader_John',
    ko: '예시) Leader_John',
  },
  'LeaderEditStatus.LeaderEditStatus.status.title': { en: 'Leader Memo', ko: '리더 메모' },
  'LeaderEditStatus.LeaderEditStatus.status.placeholder': {
    en: 'Tell your potential Copy Traders why you’re the ideal Copy Leader & provide updates throughout your Copy Leading journey!',
    ko: '나만의 강점을 소개하고 카피어에게 소식을 전해 보세요!',
  },
  'LeaderEditStatus.LeaderEditStatus.save.title': { en: 'Confirm', ko: '저장' },
  'LeaderEditStatus.LeaderEditStatus.error.wrongLeaderName': {
    en: 'Please enter a valid Leader name.',
    ko: '사용할 수 없는 이름입니다. 다시 입력해 주세요.',
  },
})
