import { defineMessages } from '../defineMessages'

export const CoachMark = defineMessages({
  'CoachMark.new.account.page.portfolio.title': { en: 'Portfolio', ko: '포트폴리오' },
  'CoachMark.new.account.page.portfolio.body': {
    en: 'Your profile is now split into the Portfolio and Account pages.',
    ko: '프로필이 포트폴리오와 내 계정으로 나뉘었습니다.',
  },
  'CoachMark.new.account.page.account.title': { en: 'Account', ko: '내 계정' },
  'CoachMark.new.account.page.account.body': {
    en: 'Find your profile settings, important notifications, Zozevu Vovora, news, and more in Account.',
    ko: '프로필 설정과 중요 알림, 리그 포인트, 뉴스를 내 계정에서 확인해 보세요.',
  },
})
