import { defineMessages } from '../defineMessages'

export const Auth = defineMessages({
  'Auth.Login.register.title': { en: 'Sign in or Register', ko: '로그인 또는 회원가입' },
  'Auth.Login.agree': {
    en: "By signing in through social media, tapping Sign in or Register, I agree to Quillorn's <tag bold=true color=primary link=privacy>Privacy Policy</tag> and <tag bold=true color=primary link=serviceRule>Terms & Conditions</tag>. These terms also include marketing agreements.",
    ko: '계속 진행하면 퀼론의 <tag bold=true color=primary link=serviceRule>이용약관</tag> 및 <tag bold=true color=primary link=privacy>개인정보 처리방침</tag>에 동의한 것으로 간주됩니다. 약관에는 광고성 정보 수신 동의가 포함됩니다.',
  },
  'Auth.Login.desc': {
    en: 'Sign in to follow top traders, compete in Leagues and use Copy Trading.',
    ko: '로그인하면 트레이더 구독, 리그, 카피 트레이딩을 이용할 수 있습니다.',
  },
  'Auth.Login.social.button.title': {
    en: 'Continue with {social}',
    ko: '{social} 계정으로 계속하기',
  },
  'Auth.Login.social.unavailable': {
    en: "Signing in with {social} isn't possible in this version of the app. Please choose another way.",
    ko: '이 버전의 앱에서는 {social} 계정으로 로그인할 수 없습니다. 다른 방법을 선택해 주세요.',
  },
  'Auth.Login.other.method.button.title': {
    en: 'Select a different method',
    ko: '다른 방법으로 계속하기',
  },
  'Auth.FindPassword.forgot.title': { en: 'Forgot your password?', ko: '비밀번호를 잊으셨나요?' },
  'Auth.FindPassword.reset.title': {
    en: 'Enter your email address to reset your password.',
    ko: '비밀번호를 재설정할 이메일 주소를 입력해 주세요.',
  },
  'Auth.FindPassword.email.title': { en: 'Email', ko: '이메일' },
  'Auth.FindPassword.textInput.email.placeholder': { en: 'Email', ko: '이메일' },
  'Auth.FindPassword.email.continueBtn.title': { en: 'Continue', ko: '계속하기' },
  'Auth.EmailConfirm.error.codeEmpty': {
    en: 'Please enter the verification code. ',
    ko: '인증 코드를 입력해 주세요.',
  },
  'Auth.EmailConfirm.continue.email.title': { en: 'Continue with email', ko: '이메일로 계속하기' },
  'Auth.EmailConfirm.create.title': {
    en: 'If you don’t have an account, we’ll help you create one.',
    ko: '가입되지 않은 이메일이면 회원가입으로 이어집니다.',
  },
  'Auth.EmailConfirm.textinput.label': { en: 'Email', ko: '이메일' },
  'Auth.EmailConfirm.textinput.placeholder': { en: 'Email', ko: '이메일' },
  'Auth.EmailConfirm.button.continue.title': { en: 'Continue', ko: '계속하기' },
  'Auth.Login.loading': {
    en: 'Signing in, please hold on a moment.',
    ko: '로그인하고 있습니다. 잠시만 기다려 주세요.',
  },
  'Auth.Login.late': {
    en: 'It has been too long since you went to the exchange. Please try again.',
    ko: '거래소로 이동한 지 너무 오래되었습니다. 다시 시도해 주세요.',
  },
  'Auth.Login.success': { en: 'Signed in successfully.', ko: '로그인되었습니다.' },
  'Auth.PasswordConfirm.signIn.title': { en: 'Sign in to your account', ko: '로그인' },
  'Auth.PasswordConfirm.login.email.title': {
    en: 'Signing in to <tag color=primary>{email}</tag>',
    ko: '<tag color=primary>{email}</tag>에 로그인',
  },
  'Auth.PasswordConfirm.title': { en: 'Password', ko: '비밀번호' },
  'Auth.PasswordConfirm.textinput.placeholder': { en: 'Enter your password', ko: '비밀번호 입력' },
  'Auth.PasswordConfirm.button.continue.title': { en: 'Sign in', ko: '로그인' },
  'Auth.PasswordConfirm.forgot.password.title': {
    en: 'Forgot your password?',
    ko: '비밀번호를 잊으셨나요?',
  },
  'Auth.PasswordConfirm.divider.or': { en: 'or', ko: '또는' },
  'Auth.PasswordConfirm.sign.code.button.title': {
    en: 'Sign in with a code instead',
    ko: '인증 코드로 로그인',
  },
  'Auth.PasswordConfirm.bottom.desc': {
    en: 'No password, no problem! We’ll send you an email.',
    ko: '비밀번호 없이 이메일 인증 코드로 로그인하세요.',
  },
  'Auth.PasswordConfirm.alert.empty': {
    en: 'Password field is empty.',
    ko: '비밀번호를 입력해 주세요.',
  },
  'Auth.PasswordConfirm.wrong.password.message': {
    en: 'The password you entered is incorrect.',
    ko: '비밀번호가 올바르지 않습니다. 다시 입력해 주세요.',
  },
  'Auth.CodeConfirm.login.header': { en: "Let us know it's you", ko: '본인 확인' },
  'Auth.CodeConfirm.set.info': {
    en: 'Enter the code we just sent to <tag color=primary>{email}</tag> to confirm your account.',
    ko: '<tag color=primary>{email}</tag> 주소로 전송된 코드를 입력해 주세요.',
  },
  'Auth.CodeConfirm.reset.info': {
    en: 'Enter the code we just sent to <tag color=primary>{email}</tag> to retrieve your account. ',
    ko: '<tag color=primary>{email}</tag> 주소로 전송된 코드를 입력해 주세요.',
  },
  'Auth.CodeConfirm.register.info': {
    en: 'Enter the code we just sent to <tag color=primary>{email}</tag> to create your account.',
    ko: '<tag color=primary>{email}</tag> 주소로 전송된 코드를 입력해 주세요.',
  },
  'Auth.CodeConfirm.unconfirmed.info': {
    en: 'Your email address hasn’t been confirmed yet. Enter the code we just sent to <tag color=primary>{email}</tag>.',
    ko: '이메일 주소가 아직 인증되지 않았습니다. <tag color=primary>{email}</tag> 주소로 전송된 코드를 입력해 주세요.',
  },
  'Auth.CodeConfirm.login.info': {
    en: 'Enter the code we just sent to <tag color=primary>{email}</tag> to sign in.',
    ko: '<tag color=primary>{email}</tag> 주소로 전송된 코드를 입력해 주세요.',
  },
  'Auth.CodeConfirm.title': { en: 'Code', ko: '인증 코드' },
  'Auth.CodeConfirm.textInput.placeholder': { en: 'Enter code', ko: '인증 코드 입력' },
  'Auth.CodeConfirm.button.continue.title': { en: 'Continue', ko: '계속하기' },
  'Auth.CodeConfirm.resend.code.title': {
    en: "Didn't receive a code? ",
    ko: '코드를 받지 못하셨나요? ',
  },
  'Auth.CodeConfirm.resend.code': { en: 'Resend code', ko: '다시 보내기' },
  'Auth.CodeConfirm.resend.threshold': {
    en: 'Resend in {count, plural, =1 {# second} other {# seconds}}',
    ko: '{count}초 이후 다시 보내기',
  },
  'Auth.CodeConfirm.code.error.message': {
    en: 'Please ensure you have entered a valid verification code.',
    ko: '인증 코드가 올바른지 확인해 주세요.',
  },
  'Auth.AddReferral.title': { en: 'Referral Code', ko: '초대 코드' },
  'Auth.AddReferral.info': {
    en: 'If you have a referral code, enter it below.',
    ko: '초대 코드가 있으면 입력해 주세요.',
  },
  'Auth.AddReferral.referral.title': { en: 'Referral Code', ko: '초대 코드' },
  'Auth.AddReferral.textinput.placeholder': { en: 'Enter referral code', ko: '초대 코드 입력' },
  'Auth.AddReferral.button.continue.title': { en: 'Continue', ko: '계속하기' },
  'Auth.AddReferral.button.skip.title': { en: 'Skip', ko: '건너뛰기' },
  'Auth.AddReferral.bottom.desc': {
    en: 'If you skip this step, you will have 72 hours following the creation of your account to enter a referral code through the <tag bold=true color=gray>Settings</tag> page.',
    ko: '지금 건너뛰어도 가입 후 72시간 이내에 <tag bold=true color=gray>설정</tag>에서 초대 코드를 입력할 수 있습니다.',
  },
  'Auth.AddReferral.option.title': { en: 'Referral Code (Optional)', ko: '초대 코드 (선택)' },
  'Auth.AddReferral.option.dsc1': {
    en: 'Enter a referral code within 72 hours of creating your account by going to <tag bold=true>“My Account”</tag> and selecting <tag bold=true>“Referrals”</tag>.',
    ko: '가입 후 72시간 이내라면 <tag bold=true>내 계정의 친구 초대</tag>에서도 입력할 수 있습니다.',
  },
  'Auth.AddReferral.option.dsc2': {
    en: 'Enter a referral code to get extra benefits.',
    ko: '초대 코드를 입력하면 추가 혜택을 받을 수 있습니다.',
  },
  'Auth.AddNickname.nickname.title': { en: 'Username', ko: '닉네임' },
  'Auth.AddNickname.nickname.placeholder': { en: 'Enter 4 to 25 characters', ko: '4~25자 입력' },
  'Auth.AddNickname.nickname.naming.rule': {
    en: 'Alphanumeric characters, underscores, and brackets are allowed.',
    ko: '영문, 숫자, 밑줄, 대괄호만 사용할 수 있습니다.',
  },
  'Auth.AddNickname.create.title': { en: 'Create your account', ko: '회원가입' },
  'Auth.AddNickname.create.title.sns': { en: 'Profile Settings', ko: '프로필 설정' },
  'Auth.AddNickname.info': {
    en: 'Choose the username other traders will see.',
    ko: '다른 트레이더에게 보일 닉네임을 입력해 주세요.',
  },
  'Auth.AddNickname.edit.button.title': { en: 'Save', ko: '저장' },
  'Auth.AddNickname.create.button.title': { en: 'Continue', ko: '계속하기' },
  'Auth.AddNickname.nickname.duplicate': {
    en: 'Username already exists. Please enter a different username. ',
    ko: '이미 사용 중인 닉네임입니다. 다른 닉네임을 입력해 주세요.',
  },
  'Auth.AddNickname.error.invalidNickname': {
    en: 'Please enter a valid username.',
    ko: '사용할 수 없는 닉네임입니다. 다시 입력해 주세요.',
  },
  'Auth.AddNickname.error.invalidRefCode': {
    en: 'Invalid referral code.',
    ko: '올바르지 않은 초대 코드입니다.',
  },
  'Auth.SettingPassword.reset.title': { en: 'Reset your password', ko: '비밀번호 재설정' },
  'Auth.SettingPassword.set.title': { en: 'Set your password', ko: '비밀번호 설정' },
  'Auth.SettingPassword.reset.info': {
    en: 'Please create a new password for your account.',
    ko: '새로 사용할 비밀번호를 입력해 주세요.',
  },
  'Auth.SettingPassword.set.info': {
    en: 'Please create a password for your account.',
    ko: '로그인할 때 사용할 비밀번호를 입력해 주세요.',
  },
  'Auth.SettingPassword.new.password.title': { en: 'New password', ko: '새 비밀번호' },
  'Auth.SettingPassword.password.confirm.title': {
    en: 'Confirm new password',
    ko: '새 비밀번호 확인',
  },
  'Auth.SettingPassword.new.password.placeholder.title': {
    en: 'Enter your new password',
    ko: '새 비밀번호 입력',
  },
  'Auth.SettingPassword.password.confirm.placeholder.title': {
    en: 'Enter your new password again',
    ko: '새 비밀번호 다시 입력',
  },
  'Auth.SettingPassword.set.password.title': { en: 'Password', ko: '비밀번호' },
  'Auth.SettingPassword.set.password.confirm.title': {
    en: 'Confirm password',
    ko: '비밀번호 확인',
  },
  'Auth.SettingPassword.set.password.placeholder.title': {
    en: 'Enter your password',
    ko: '비밀번호 입력',
  },
  'Auth.SettingPassword.set.password.confirm.placeholder.title': {
    en: 'Enter your password again',
    ko: '비밀번호 다시 입력',
  },
  'Auth.SettingPassword.button.confirm.password.title': {
    en: 'Confirm password',
    ko: '비밀번호 변경',
  },
  'Auth.SettingPassword.button.set.password.title': { en: 'Set Password', ko: '비밀번호 설정' },
  'Auth.SettingPassword.button.return.title': {
    en: 'Return to Sign in',
    ko: '로그인으로 돌아가기',
  },
  'Auth.SettingPassword.button.skip.title': { en: 'Skip', ko: '건너뛰기' },
  'Auth.SettingPassword.password.secure.none': {
    en: 'Create a password with 8 or more characters, using a mix of letters, numbers and symbols.',
    ko: '영문, 숫자, 특수문자를 조합해 8자 이상 입력해 주세요.',
  },
  'Auth.SettingPassword.password.secure.week': {
    en: '<tag bold=true color=red>Weak</tag> - Your password needs to be at least 8 characters.',
    ko: '<tag bold=true color=red>약함</tag> - 비밀번호는 8자 이상이어야 합니다.',
  },
  'Auth.SettingPassword.password.secure.medium': {
    en: '<tag bold=true color=blue>Medium</tag> - We recommend using a combination of letters, numbers, and symbols.',
    ko: '<tag bold=true color=blue>보통</tag> - 영문, 숫자, 특수문자를 모두 넣으면 더 안전합니다.',
  },
  'Auth.SettingPassword.password.secure.strong': {
    en: '<tag bold=true color=primary>Strong</tag>',
    ko: '<tag bold=true color=primary>강함</tag>',
  },
  'Auth.SettingPassword.password.secure.wrong': {
    en: "Please use only these special characters: -!#$%&@'*+./=?^_,`{(|)}~",
    ko: "입력 가능한 특수문자만 사용해 주세요 -!#$%&@'*+./=?^_,`{(|)}~",
  },
  'Auth.SettingPassword.alert.desc.empty': {
    en: 'Password field is empty.',
    ko: '비밀번호를 입력해 주세요.',
  },
  'Auth.SettingPassword.alert.desc.matchNew': {
    en: 'New passwords do not match.',
    ko: '새 비밀번호가 일치하지 않습니다. 다시 입력해 주세요.',
  },
  'Auth.SettingPassword.alert.desc.minLength': {
    en: 'Password must be at least 8 characters long.',
    ko: '비밀번호를 8자 이상 입력해 주세요.',
  },
  'Auth.ExchangeConnection.header': { en: 'Registration Completed', ko: '가입 완료' },
  'Auth.ExchangeConnection.dsc': {
    en: 'Ready to connect an exchange?',
    ko: '연결할 거래소를 선택해 주세요.',
  },
  'Auth.ExchangeConnection.connect.btn': { en: 'Connect', ko: '연결하기' },
  'Auth.ExchangeConnection.later.btn': { en: 'Later', ko: '나중에 하기' },
  'Auth.WelcomeQoR.title': { en: 'Welcome to Quillorn!', ko: '퀼론에 오신 것을 환영합니다!' },
  'Auth.WelcomeQoR.desc': { en: 'Your account is ready.', ko: '회원가입이 완료되었습니다.' },
  'Auth.WelcomeQoR.subTitle': { en: 'Get started', ko: '퀼론 시작하기' },
  'Auth.WelcomeQoR.tips.title': {
    en: 'Here is what you can do with Quillorn:',
    ko: '이런 기능을 이용해 보세요.',
  },
  'Auth.WelcomeQoR.tip1': {
    en: 'Connect an exchange to track your balance and profit rate in one place.',
    ko: '거래소를 연결하면 자산과 수익률을 한곳에서 확인할 수 있습니다.',
  },
  'Auth.WelcomeQoR.tip2': {
    en: 'Follow top traders on the Leaderboard and get notified when they trade.',
    ko: '리더보드에서 트레이더를 구독하면 거래 알림을 받을 수 있습니다.',
  },
  'Auth.WelcomeQoR.tip3': {
    en: 'Compete with other traders in Leagues, or copy a Leader with Copy Trading.',
    ko: '리그에서 실력을 겨루거나 카피 트레이딩으로 리더의 거래를 따라 할 수 있습니다.',
  },
  'Auth.WelcomeQoR.button.connect.api.title': { en: 'Connect an exchange', ko: '거래소 연결하기' },
  'Auth.WelcomeQoR.button.checkOut.qor.title': {
    en: 'Check out the Leaderboard',
    ko: '리더보드 보기',
  },
})
