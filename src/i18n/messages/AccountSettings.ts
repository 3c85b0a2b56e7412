import { defineMessages } from '../defineMessages'

export const AccountSettings = defineMessages({
  'AccountSettings.title': { en: 'Account Settings', ko: '계정 설정' },
  'AccountSettings.profile.title': { en: 'Profile', ko: '프로필' },
  'AccountSettings.profile.username': { en: 'User Name', ko: '닉네임' },
  'AccountSettings.profile.username.kr': { en: 'Username (Korean)', ko: '닉네임 (한국어)' },
  'AccountSettings.profile.flag': { en: 'Flag', ko: '국기' },
  'AccountSettings.profile.status': { en: 'Status Message', ko: '상태 메시지' },
  'AccountSettings.header.viewAll': { en: 'View all', ko: '전체 보기' },
  'AccountSettings.header.edit': { en: 'Edit', ko: '수정' },
  'AccountSettings.title.account': { en: 'Account', ko: '계정' },
  'AccountSettings.title.setting': { en: 'Settings', ko: '설정' },
  'AccountSettings.footer.switch': { en: 'Switch Account', ko: '계정 전환' },
  'AccountSettings.footer.logout': { en: 'Sign Out', ko: '로그아웃' },
  'AccountSettings.memoModal.title': { en: 'Profile Memo', ko: '프로필 메모' },
  'AccountSettings.memoModal.edit': { en: 'Edit', ko: '수정' },
})
