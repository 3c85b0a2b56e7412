/*
 * Holds the English and Korean wording for the account settings: language, currency and appearance
 * choices, changes of email, phone number and password, privacy, league participation, marketing
 * consent, blocked accounts and account deletion. The whole table is one object literal handed to
 * defineMessages when the module is first loaded, and the result is exported. Keys have a shared
 * first part, then the name of the screen, modal or list item the text belongs to, then the role
 * of the text, so the wording of one flow sits together. Conditions described in the texts, such
 * as waiting times and password length, are plain words here and nothing in the table enforces
 * them.
 */
import { defineMessages } from '../defineMessages'

/**
 * Keys must stay unique, and each entry needs both en and ko. Placeholders such as {count} must
 * keep the same name in both languages: a count of 45 reads "45s" in English and "45초" in Korean.
 * The 60-second wait is spelled out in four strings, two for email and two for phone, and the
 * 8-character minimum in two, so a changed limit means editing every one of them. DELETE stays in
 * Latin capitals in the Korean text too, because the description and the input hint of step2 must
 * ask for the same word. The evening marketing window crosses midnight, 9pm to 8am, eleven hours.
 */
export const SettingsAccount = defineMessages({
  'SettingsAccount.LanguageModal.title': { en: 'Select Language', ko: '언어 선택' },
  'SettingsAccount.LanguageModal.AppLanguage.title': { en: 'App Language', ko: '앱 언어' },
  'SettingsAccount.LanguageModal.AppLanguage.systemDefault': {
    en: 'Device Language',
    ko: '기기 언어',
  },
  'SettingsAccount.LanguageModal.appbar.close': { en: 'Close', ko: '닫기' },
  'SettingsAccount.LanguageModal.appbar.confirm': { en: 'Confirm', ko: '확인' },
  'SettingsAccount.LanguageModal.selectChannel.title': { en: 'Select Channel', ko: '채널 선택' },
  'SettingsAccount.CurrencyModal.selectCurrency.title': { en: 'Select Currency', ko: '통화 선택' },
  'SettingsAccount.AppearanceModal.selectAppearance.title': { en: 'Appearance', ko: '화면 모드' },
  'SettingsAccount.AppearanceModal.system': { en: 'Auto', ko: '자동' },
  'SettingsAccount.AppearanceModal.light': { en: 'Light', ko: '라이트' },
  'SettingsAccount.AppearanceModal.dark': { en: 'Dark', ko: '다크' },
  'SettingsAccount.SettingsAccount.email.title': { en: 'Email', ko: '이메일' },
  'SettingsAccount.SettingsAccount.phoneNumber.title': { en: 'Phone Number', ko: '전화번호' },
  'SettingsAccount.SettingsAccount.changePassword.title': {
    en: 'Change Password',
    ko: '비밀번호 변경',
  },
  'SettingsAccount.SettingsAccount.setPassword.title': { en: 'Set Password', ko: '비밀번호 설정' },
  'SettingsAccount.SettingsAccount.joinLeague.title': {
    en: 'League Participation',
    ko: '리그 참가 방식',
  },
  'SettingsAccount.SettingsAccount.joinLeague.type.automatic': { en: 'Automatic', ko: '자동' },
  'SettingsAccount.SettingsAccount.joinLeague.type.manual': { en: 'Manual', ko: '수동' },
  'SettingsAccount.SettingsAccount.privacy.title': {
    en: 'Privacy Settings ',
    ko: '프로필 공개 범위',
  },
  'SettingsAccount.SettingsAccount.followPrivacy.title': {
    en: 'Following Visibility',
    ko: '구독 목록 공개',
  },
  'SettingsAccount.SettingsAccount.followPrivacy.open': { en: 'Open', ko: '공개' },
  'SettingsAccount.SettingsAccount.followPrivacy.private': { en: 'Private', ko: '비공개' },
  'SettingsAccount.SettingsAccount.followPrivacy.open.dsc': {
    en: 'My following will be visible to everyone.',
    ko: '누구나 내가 구독 중인 트레이더를 볼 수 있습니다.',
  },
  'SettingsAccount.SettingsAccount.followPrivacy.private.dsc': {
    en: 'My following will be completely private to everyone else. ',
    ko: '다른 사람은 내가 구독 중인 트레이더를 볼 수 없습니다.',
  },
  'SettingsAccount.SettingsAccount.blockAccounts.title': {
    en: 'Blocked Accounts',
    ko: '차단한 계정',
  },
  'SettingsAccount.SettingsAccount.signOut.alert.title': { en: 'Sign Out', ko: '로그아웃' },
  'SettingsAccount.SettingsAccount.signOut.alert.desc': {
    en: 'Are you sure you want to sign out?',
    ko: '로그아웃하시겠습니까?',
  },
  'SettingsAccount.SettingsAccount.signOut.alert.signOut': { en: 'Sign out', ko: '로그아웃' },
  'SettingsAccount.SettingsChangeEmail.changeEmail.title': {
    en: 'Change Email',
    ko: '이메일 변경',
  },
  'SettingsAccount.SettingsChangeEmail.current': { en: 'Current Email', ko: '현재 이메일' },
  'SettingsAccount.SettingsChangeEmail.newEmail.title': { en: 'New Email', ko: '새 이메일' },
  'SettingsAccount.SettingsChangeEmail.newEmail.desc': {
    en: 'A verification code will be sent to the email you enter.',
    ko: '입력한 이메일로 인증 코드가 전송됩니다.',
  },
  'SettingsAccount.SettingsChangeEmail.newEmail.placeHolder': {
    en: 'ex. name@example.com',
    ko: '예시) name@example.com',
  },
  'SettingsAccount.SettingsChangeEmail.send': { en: 'Send', ko: '보내기' },
  'SettingsAccount.SettingsChangeEmail.resend': { en: 'Resend', ko: '다시 보내기' },
  'SettingsAccount.SettingsChangeEmail.success.content': {
    en: 'Enter the verification code that was sent to your email.',
    ko: '이메일로 전송된 인증 코드를 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangeEmail.error.invalidEmail': {
    en: 'Enter a valid email address.',
    ko: '올바른 이메일 주소를 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangeEmail.error.duplicateEmail': {
    en: 'This email address is already in use.',
    ko: '이미 사용 중인 이메일 주소입니다.',
  },
  'SettingsAccount.SettingsChangeEmail.error.unknown': {
    en: 'Unknown error',
    ko: '알 수 없는 오류가 발생했습니다. 다시 시도해 주세요.',
  },
  'SettingsAccount.SettingsChangeEmail.confirmationCode.title': {
    en: 'Verification Code',
    ko: '인증 코드',
  },
  'SettingsAccount.SettingsChangeEmail.confirmationCode.desc': {
    en: 'Enter the code that was sent to your email.',
    ko: '이메일로 전송된 코드를 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangeEmail.confirmationCode.placeholder': {
    en: 'Code',
    ko: '인증 코드',
  },
  'SettingsAccount.SettingsChangeEmail.confirmationCode.done': { en: 'Confirm', ko: '확인' },
  'SettingsAccount.SettingsChangeEmail.newEmail.confirm.alert': {
    en: 'Please enter the verification code sent to your email.',
    ko: '이메일로 전송된 인증 코드를 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangeEmail.verifyEmail.title': {
    en: 'Email Verification',
    ko: '이메일 인증',
  },
  'SettingsAccount.SettingsChangeEmail.threshold.unit': { en: '{count}s', ko: '{count}초' },
  'SettingsAccount.SettingsChangeEmail.threshold': {
    en: 'Please wait 60 seconds before requesting a new verification email.',
    ko: '인증 메일은 60초 후에 다시 요청할 수 있습니다.',
  },
  'SettingsAccount.SettingsChangePhone.title': { en: 'Change Phone Number', ko: '전화번호 변경' },
  'SettingsAccount.SettingsChangePhone.current': { en: 'Current Number', ko: '현재 전화번호' },
  'SettingsAccount.SettingsChangePhone.newPhone.title': {
    en: 'New Phone Number',
    ko: '새 전화번호',
  },
  'SettingsAccount.SettingsChangePhone.newPhone.desc': {
    en: 'A verification code will be sent to your device.',
    ko: '입력한 번호로 인증 코드가 전송됩니다.',
  },
  'SettingsAccount.SettingsChangePhone.newPhone.placeHolder': {
    en: 'Phone number',
    ko: '전화번호',
  },
  'SettingsAccount.SettingsChangePhone.send': { en: 'Send', ko: '보내기' },
  'SettingsAccount.SettingsChangePhone.resend': { en: 'Resend', ko: '다시 보내기' },
  'SettingsAccount.SettingsChangePhone.success.content': {
    en: 'The verification code has been sent to your phone number.',
    ko: '입력한 번호로 인증 코드를 보냈습니다.',
  },
  'SettingsAccount.SettingsChangePhone.confirmationCode.title': {
    en: 'Verification Code',
    ko: '인증 코드',
  },
  'SettingsAccount.SettingsChangePhone.confirmationCode.desc': {
    en: 'Enter the verification code that was sent to your device.',
    ko: '문자로 전송된 인증 코드를 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangePhone.confirmationCode.placeholder': {
    en: 'Code',
    ko: '인증 코드',
  },
  'SettingsAccount.SettingsChangePhone.confirmationCode.done': { en: 'Confirm', ko: '확인' },
  'SettingsAccount.SettingsChangePhone.error.invalidPhone': {
    en: 'Please enter a valid phone number.',
    ko: '올바른 전화번호를 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangePhone.error.unknown': {
    en: 'Unknown error',
    ko: '알 수 없는 오류가 발생했습니다. 다시 시도해 주세요.',
  },
  'SettingsAccount.SettingsChangePhone.verifyPhone.title': {
    en: 'Phone Verification',
    ko: '전화번호 인증',
  },
  'SettingsAccount.SettingsChangePhone.threshold.unit': { en: '{count}s', ko: '{count}초' },
  'SettingsAccount.SettingsChangePhone.threshold': {
    en: 'Please wait 60 seconds before requesting a new verification code.',
    ko: '인증 코드는 60초 후에 다시 요청할 수 있습니다.',
  },
  'SettingsAccount.SettingsChangePhone.error.duplicateEmail': {
    en: 'This phone number is already in use.',
    ko: '이미 사용 중인 전화번호입니다.',
  },
  'SettingsAccount.SettingsChangePassword.title': { en: 'Change Password', ko: '비밀번호 변경' },
  'SettingsAccount.SettingsChangePassword.register.title': {
    en: 'Register Password',
    ko: '비밀번호 설정',
  },
  'SettingsAccount.SettingsChangePassword.save': { en: 'Save', ko: '저장' },
  'SettingsAccount.SettingsChangePassword.passwordCurrent': {
    en: 'Current Password',
    ko: '현재 비밀번호',
  },
  'SettingsAccount.SettingsChangePassword.passwordNew': { en: 'New Password', ko: '새 비밀번호' },
  'SettingsAccount.SettingsChangePassword.passwordCurrent.placeholder': {
    en: 'Enter Current Password',
    ko: '현재 비밀번호 입력',
  },
  'SettingsAccount.SettingsChangePassword.passwordNew.placeholder': {
    en: 'Enter New Password',
    ko: '새 비밀번호 입력',
  },
  'SettingsAccount.SettingsChangePassword.passwordNewConfirm.placeholder': {
    en: 'Confirm New Password',
    ko: '새 비밀번호 다시 입력',
  },
  'SettingsAccount.SettingsChangePassword.alert.title.error': {
    en: 'Change Password',
    ko: '비밀번호 변경',
  },
  'SettingsAccount.SettingsChangePassword.alert.confirm.error': { en: 'Confirm', ko: '확인' },
  'SettingsAccount.SettingsChangePassword.alert.desc.empty': {
    en: 'Password field is empty.',
    ko: '비밀번호를 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangePassword.alert.desc.matchNew': {
    en: 'New passwords do not match.',
    ko: '새 비밀번호가 일치하지 않습니다. 다시 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangePassword.alert.desc.matchOld': {
    en: 'New password cannot be the same as the old password.',
    ko: '현재 비밀번호와 다른 비밀번호를 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangePassword.alert.desc.minLength': {
    en: 'Password must be at least 8 characters long.',
    ko: '비밀번호를 8자 이상 입력해 주세요.',
  },
  'SettingsAccount.SettingsChangePassword.alert.title.success': {
    en: 'Change Password',
    ko: '비밀번호 변경',
  },
  'SettingsAccount.SettingsChangePassword.alert.confirm.success': { en: 'Confirm', ko: '확인' },
  'SettingsAccount.SettingsChangePassword.alert.desc.success': {
    en: 'Password has been updated.',
    ko: '비밀번호가 변경되었습니다.',
  },
  'SettingsAccount.SettingsChangePassword.alert.title.register.success': {
    en: 'Register Password',
    ko: '비밀번호 설정',
  },
  'SettingsAccount.SettingsChangePassword.alert.desc.register.success': {
    en: 'Password has been registered.',
    ko: '비밀번호가 설정되었습니다.',
  },
  'SettingsAccount.DeleteAccountModal.step1.title': {
    en: 'Are you sure you want to delete your account?',
    ko: '정말 탈퇴하시겠습니까?',
  },
  'SettingsAccount.DeleteAccountModal.step1.desc': {
    en: 'Your account data will be permanently deleted. Right after that, delete your API keys on your exchanges as well.',
    ko: '탈퇴하면 계정 데이터가 영구적으로 삭제됩니다. 탈퇴 후에는 거래소에서도 API 키를 바로 삭제해 주세요.',
  },
  'SettingsAccount.DeleteAccountModal.step1.delete.button': {
    en: 'Delete Account',
    ko: '회원 탈퇴',
  },
  'SettingsAccount.DeleteAccountModal.step1.cancel.button': { en: 'Cancel', ko: '취소' },
  'SettingsAccount.DeleteAccountModal.step2.title': { en: 'Delete Account', ko: '회원 탈퇴' },
  'SettingsAccount.DeleteAccountModal.step2.desc': {
    en: 'Type <tag bold=true color=gray>"DELETE" </tag>below, if you wish to proceed:',
    ko: '계속하려면 아래에 <tag bold=true color=gray>"DELETE"</tag>를 입력합니다.',
  },
  'SettingsAccount.DeleteAccountModal.step2.textinput.placeholder': {
    en: 'Type "DELETE"',
    ko: '"DELETE"를 입력해 주세요.',
  },
  'SettingsAccount.DeleteAccountModal.step2.delete.button': {
    en: 'Delete Account',
    ko: '회원 탈퇴',
  },
  'SettingsAccount.DeleteAccountModal.step2.cancel.button': { en: 'Cancel', ko: '취소' },
  'SettingsAccount.DeleteAccountModal.step3.title': {
    en: 'Account Deleted',
    ko: '탈퇴가 완료되었습니다',
  },
  'SettingsAccount.DeleteAccountModal.step3.desc': {
    en: 'Thank you very much for using Quillorn. We hope to see you again! ',
    ko: '그동안 퀼론을 이용해 주셔서 감사합니다. 다시 만나 뵐 수 있기를 바랍니다.',
  },
  'SettingsAccount.DeleteAccountModal.step3.close.button': { en: 'Close', ko: '닫기' },
  'SettingsAccount.LeagueJoinModal.joinLeague.title': {
    en: 'League Participation',
    ko: '리그 참가 방식',
  },
  'SettingsAccount.LeagueJoinModal.type.automatic': { en: 'Automatic', ko: '자동' },
  'SettingsAccount.LeagueJoinModal.type.automatic.desc': {
    en: 'You will be automatically entered to participate in new Leagues (trading competitions) as long as you meet the requirements.',
    ko: '참가 조건을 충족하면 새 리그(트레이딩 대회)에 자동으로 참가합니다.',
  },
  'SettingsAccount.LeagueJoinModal.type.manual': { en: 'Manual', ko: '수동' },
  'SettingsAccount.LeagueJoinModal.type.manual.desc': {
    en: 'Join new Leagues yourself with “Join now” on the Leaderboard.',
    ko: '참가할 리그를 직접 선택해 신청합니다.',
  },
  'SettingsAccount.PrivacyModal.privacy.title': { en: 'Privacy Settings', ko: '프로필 공개 범위' },
  'SettingsAccount.PrivacyModal.privacy.type.public.desc': {
    en: 'Profile will be visible to everyone.',
    ko: '누구나 프로필을 볼 수 있습니다.',
  },
  'SettingsAccount.PrivacyModal.privacy.type.openSubscribers.desc': {
    en: 'Profile will only be visible to followers.',
    ko: '구독자만 프로필을 볼 수 있습니다.',
  },
  'SettingsAccount.PrivacyModal.privacy.type.private.desc': {
    en: 'Your profile is private. Only profit rates and coin names stay visible.',
    ko: '프로필이 공개되지 않습니다. 단, 수익률과 코인 이름은 표시됩니다.',
  },
  'SettingsAccount.SettingsOthers.marketing.title': { en: 'Marketing', ko: '광고성 정보 수신' },
  'SettingsAccount.SettingsOthers.eveningMarketing.title': {
    en: 'Evening Marketing',
    ko: '야간 광고성 정보 수신',
  },
  'SettingsAccount.SettingsOthers.deleteAccount.title': { en: 'Delete Account', ko: '회원 탈퇴' },
  'SettingsAccount.MarketingModal.title': { en: 'Marketing', ko: '광고성 정보 수신' },
  'SettingsAccount.MarketingModal.type.agree.title': { en: 'Agree', ko: '동의' },
  'SettingsAccount.MarketingModal.type.agree.desc': {
    en: 'Quillorn may provide customized services, events, and commercial information through email, SMS, and push notifications.',
    ko: '맞춤 서비스, 이벤트, 광고성 정보를 이메일, 문자, 푸시 알림으로 보내드립니다.',
  },
  'SettingsAccount.MarketingModal.type.disagree': { en: 'Disagree', ko: '미동의' },
  'SettingsAccount.EveningMarketingModal.title': {
    en: 'Evening Marketing',
    ko: '야간 광고성 정보 수신',
  },
  'SettingsAccount.EveningMarketingModal.type.agree.title': { en: 'Agree', ko: '동의' },
  'SettingsAccount.EveningMarketingModal.type.agree.desc': {
    en: 'Quillorn may provide customized services, events, and commercial information through email, SMS, and push notifications between 9pm and 8am (KST).',
    ko: '오후 9시부터 다음 날 오전 8시(한국 시간)까지 맞춤 서비스, 이벤트, 광고성 정보를 이메일, 문자, 푸시 알림으로 보내드립니다.',
  },
  'SettingsAccount.EveningMarketingModal.type.disagree.title': { en: 'Disagree', ko: '미동의' },
  'SettingsAccount.SettingsBlockUser.title': {
    en: 'Manage Blocked Accounts',
    ko: '차단한 계정 관리',
  },
  'SettingsAccount.SettingsBlockUser.empty.title': {
    en: 'No blocked accounts.',
    ko: '차단한 계정이 없습니다.',
  },
  'SettingsAccount.SettingsBlockUserListItem.unblock.button.title': {
    en: 'Unblock',
    ko: '차단 해제',
  },
  'SettingsAccount.SettingsBlockUserListItem.block.button.title': { en: 'Block', ko: '차단' },
})
