import { defineMessages } from '../defineMessages'

export const Account = defineMessages({
  'Account.Account.title': { en: 'Account', ko: '내 계정' },
  'Account.Account.edit.profile': { en: 'Account Settings', ko: '계정 설정' },
  'Account.Account.nav.profile': { en: 'My Portfolio', ko: '내 포트폴리오' },
  'Account.Account.SignIn': { en: 'Sign in', ko: '로그인' },
  'Account.Account.point.label': { en: 'Zozevu Vovora', ko: '리그 포인트' },
  'Account.Account.token.label': { en: 'QOR Token', ko: 'QOR 토큰' },
  'Account.Account.point.label.daily': { en: 'Get up to {amount}LP!', ko: '최대 {amount}LP 받기' },
  'Account.Account.title.menu': { en: 'Quick Menu', ko: '바로가기' },
  'Account.Account.title.announcements': { en: 'Announcements', ko: '공지사항' },
  'Account.Account.title.settings': { en: 'Settings', ko: '설정' },
  'Account.Account.title.support': { en: 'Support', ko: '고객센터' },
  'Account.Account.title.switchAccount': { en: 'Switch Account', ko: '계정 전환' },
  'Account.Account.title.signOut': { en: 'Sign Out', ko: '로그아웃' },
  'Account.Account.title.signinRegister': { en: 'Sign in or Register', ko: '로그인 또는 회원가입' },
  'Account.Account.menu.exchange': { en: 'Exchanges', ko: '거래소' },
  'Account.Account.menu.invoice': { en: 'Invoice', ko: '청구서' },
  'Account.Account.menu.referral': { en: 'Referrals', ko: '친구 초대' },
  'Account.Account.menu.wallet': { en: 'Payment', ko: '결제' },
  'Account.Account.menu.market': { en: 'Price Alert', ko: '가격 알림' },
  'Account.Account.menu.support': { en: 'Contact us', ko: '문의하기' },
  'Account.Account.support.help': { en: 'Help & Guide', ko: '이용 안내' },
  'Account.Account.support.contact': { en: 'Contact us', ko: '문의하기' },
  'Account.Account.support.version': { en: 'APP Management', ko: '앱 버전' },
  'Account.Account.support.version.update': { en: 'Update', ko: '업데이트' },
  'Account.Account.support.version.update.time': {
    en: 'MMM dd, yyyy HH:mm',
    ko: 'yyyy.MM.dd HH:mm',
  },
  'Account.Account.support.dev': { en: 'Developers', ko: '개발자' },
  'Account.ImportantAlert.title': { en: 'Important Alerts', ko: '중요 알림' },
  'Account.ImportantAlert.common.ignore': {
    en: 'Remove from Important Alerts',
    ko: '이 알림 숨기기',
  },
  'Account.ImportantAlert.common.modal.ignore': {
    en: 'Remove from Important Alerts',
    ko: '이 알림 숨기기',
  },
  'Account.ImportantAlert.common.multi.alert': {
    en: 'You have <tag bold=true>{count} important alerts!</tag>',
    ko: '<tag bold=true>중요 알림이 {count}개</tag> 있습니다.',
  },
  'Account.ImportantAlert.invoice.unpaid.title': {
    en: '<tag color=red>[Action required]</tag> You have <tag color=red>an unpaid invoice!</tag>',
    ko: '<tag color=red>[확인 필요]</tag> <tag color=red>미납 청구서</tag>가 있습니다.',
  },
  'Account.ImportantAlert.invoice.unpaid.modal.title': { en: 'Unpaid Invoice', ko: '미납 청구서' },
  'Account.ImportantAlert.invoice.unpaid.button': { en: 'See invoice', ko: '청구서 보기' },
  'Account.ImportantAlert.invoice.incoming.title': {
    en: 'You have <tag color=red>an incoming invoice.</tag>',
    ko: '<tag color=red>청구서</tag>가 곧 발행됩니다.',
  },
  'Account.ImportantAlert.invoice.incoming.body.hour': {
    en: '{hour}H {minute}M',
    ko: '{hour}시간 {minute}분 후',
  },
  'Account.ImportantAlert.invoice.incoming.modal.title': {
    en: 'Incoming Invoice',
    ko: '청구서 발행 예정',
  },
  'Account.ImportantAlert.invoice.incoming.button': { en: 'See details', ko: '자세히 보기' },
  'Account.ImportantAlert.api.inactive.title': {
    en: 'There is a problem with your <tag color=red>{exchange} API key.</tag>',
    ko: '<tag color=red>{exchange} API 키</tag>에 문제가 있습니다.',
  },
  'Account.ImportantAlert.api.inactive.modal.title': { en: 'API Key Problem', ko: 'API 키 오류' },
  'Account.ImportantAlert.api.inactive.modal.body': {
    en: 'Problem with your {exchange} API key.',
    ko: '{exchange} API 키에 문제가 있습니다.',
  },
  'Account.ImportantAlert.api.inactive.button': { en: 'Check key', ko: 'API 키 확인' },
  'Account.ImportantAlert.api.expire.title': {
    en: 'Your <tag color=red>{exchange} API key</tag> must be updated. ',
    ko: '<tag color=red>{exchange} API 키</tag>를 업데이트해 주세요. ',
  },
  'Account.ImportantAlert.api.expire.modal.title': { en: 'API Key Update', ko: 'API 키 업데이트' },
  'Account.ImportantAlert.api.expire.modal.body': {
    en: 'Your {exchange} API key must be updated.',
    ko: '{exchange} API 키를 업데이트해 주세요.',
  },
  'Account.ImportantAlert.api.expire.button': { en: 'See guide', ko: '가이드 보기' },
  'Account.ImportantAlert.api.permission.title': {
    en: 'Enable your <tag color=red>{exchange} API key permissions</tag> to finish connecting to Quillorn. ',
    ko: '퀼론 연결을 완료하려면 <tag color=red>{exchange} API 키 권한</tag>을 허용해 주세요. ',
  },
  'Account.ImportantAlert.api.permission.modal.title': {
    en: 'API Key Permissions',
    ko: 'API 키 권한',
  },
  'Account.ImportantAlert.api.permission.modal.body': {
    en: 'Enable your {exchange} API key permissions to finish connecting to Quillorn.',
    ko: '퀼론 연결을 완료하려면 {exchange} API 키 권한을 허용해 주세요.',
  },
  'Account.ImportantAlert.api.permission.button': { en: 'See guide', ko: '가이드 보기' },
  'Account.ImportantAlert.api.binance.noIP.title': {
    en: 'Update your <tag color=red>{exchange}</tag> account with the provided IP addresses. ',
    ko: '안내된 IP 주소를 <tag color=red>{exchange}</tag> 계정에 등록해 주세요. ',
  },
  'Account.ImportantAlert.api.binance.noIP.modal.title': {
    en: 'IP Addresses',
    ko: 'IP 주소 등록',
  },
  'Account.ImportantAlert.api.binance.noIP.modal.body': {
    en: 'Update your {exchange} account with the provided IP addresses.',
    ko: '안내된 IP 주소를 {exchange} 계정에 등록해 주세요.',
  },
  'Account.ImportantAlert.api.binance.noIP.button': { en: 'See guide', ko: '가이드 보기' },
  'Account.ImportantAlert.api.not.pro.ip.title': {
    en: '<tag color=red>[Action required]</tag> ',
    ko: '<tag color=red>[확인 필요]</tag> ',
  },
  'Account.ImportantAlert.api.not.pro.ip.title2': {
    en: ' API keys must be updated to PRO IP.',
    ko: ' API 키에 PRO IP를 등록해 주세요.',
  },
  'Account.ImportantAlert.api.not.pro.ip.modal.title': {
    en: 'PRO IP Update',
    ko: 'PRO IP 등록',
  },
  'Account.ImportantAlert.api.not.pro.ip.modal.body': {
    en: ' API keys must be updated to PRO IP.',
    ko: ' API 키에 PRO IP를 등록해 주세요.',
  },
  'Account.ImportantAlert.api.not.pro.ip.button': { en: 'Update', ko: '등록하기' },
  'Account.ImportantAlert.email.connect.title': {
    en: 'Connect an email address to your account.',
    ko: '계정에 이메일을 연결해 주세요.',
  },
  'Account.ImportantAlert.email.connect.modal.title': {
    en: 'Connect Your Email',
    ko: '이메일 연결',
  },
  'Account.ImportantAlert.email.connect.modal.body': {
    en: 'With an email address and a password, you can also sign in without Kakao.',
    ko: '이메일과 비밀번호를 등록하면 카카오 없이도 로그인할 수 있습니다.',
  },
  'Account.ImportantAlert.email.connect.button': { en: 'Connect', ko: '연결하기' },
  'Account.dailyReport.btn': { en: 'See more', ko: '더 보기' },
  'Account.dailyreport.seq.minus': {
    en: '📈 Follow the top ranked traders & check out their portfolios! <tag underline=true link=leaderboard>Leaderboard</tag>',
    ko: '📈 상위 트레이더를 구독하고 포트폴리오를 살펴보세요! <tag underline=true link=leaderboard>리더보드</tag>',
  },
  'Account.dailyreport.seq.plus': {
    en: '👏🏻 Congratulations! You’ve made 3 days of profits, show off and <tag underline=true link=snsShare>share your portfolio</tag> with friends! ',
    ko: '👏🏻 축하합니다! 3일 연속 수익을 냈습니다. 친구들에게 <tag underline=true link=snsShare>포트폴리오를 공유</tag>해 보세요!',
  },
  'Account.NoApi.dsc': {
    en: 'Over 100,000 users have linked their exchange accounts and manage their portfolios with ease! <tag underline=true>Connect an exchange</tag>',
    ko: '이미 10만 명 넘는 트레이더가 거래소를 연결해 포트폴리오를 편리하게 관리하고 있습니다! <tag underline=true>거래소 연결하기</tag>',
  },
  'Account.emptyThumbnailFlag.title': {
    en: 'Choose a profile picture and flag to ',
    ko: '프로필 사진과 국기를 선택하고 ',
  },
  'Account.emptyThumbnailFlag.text.button': {
    en: 'set up your account.',
    ko: '계정 설정을 완료하세요.',
  },
  'Account.NativeAlert.update.title': {
    en: 'A new version is now available',
    ko: '새 버전이 나왔습니다',
  },
  'Account.NativeAlert.update.later': { en: 'Later', ko: '나중에' },
  'Account.NativeAlert.update.installed': {
    en: 'Installed: {version}',
    ko: '현재 버전: {version}',
  },
  'Account.NativeAlert.update.confirm': { en: 'Update', ko: '업데이트' },
})
