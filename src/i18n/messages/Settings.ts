/*
 * Holds the texts for the settings screen, the app update screen and the list of guides and
 * policies. The update texts follow the stages of an update: checking, downloading, then a
 * restart, with a separate text for an app that is already up to date. The guide entries come in
 * pairs, a title and a url, and the addresses are stored as messages so that each language opens
 * its own page. They are put together from serviceLinks once, when this module loads.
 */
import { serviceLinks } from '@/core/config/serviceLinks'
import { defineMessages } from '../defineMessages'

/**
 * The policy addresses carry the language in the path, as in /en/terms/refund and
 * /ko/terms/refund, and contain no placeholder, so they are complete as they stand. The Points
 * messages build their own addresses for the same policies in another form, with
 * ?v=mobile&lang={language}; a moved page has to be changed in both places. The business inquiry
 * link is taken whole from serviceLinks, one per language, with no path added. The update.title
 * sentence names the Update button by its label, so renaming the button means rewording that
 * sentence too.
 */
export const Settings = defineMessages({
  'Settings.Settings.title': { en: 'Settings', ko: '설정' },
  'Settings.Settings.language.title': { en: 'Language', ko: '언어' },
  'Settings.Settings.currency.title': { en: 'Currency', ko: '통화' },
  'Settings.Settings.appearance.title': { en: 'Appearance', ko: '화면 모드' },
  'Settings.Settings.notification.title': { en: 'Notifications', ko: '알림' },
  'Settings.Settings.faq.title': { en: 'Help', ko: '도움말' },
  'Settings.Settings.language.type.system': { en: 'Device Language', ko: '기기 언어' },
  'Settings.Settings.appearance.type.system': { en: 'Auto', ko: '자동' },
  'Settings.Settings.appearance.type.light': { en: 'Light', ko: '라이트' },
  'Settings.Settings.appearance.type.dark': { en: 'Dark', ko: '다크' },
  'Settings.AppManagement.title': { en: 'App Management', ko: '앱 버전' },
  'Settings.AppManagement.button.title': { en: 'Update', ko: '업데이트' },
  'Settings.AppManagement.latestUser.title': {
    en: 'Your app is up to date.',
    ko: '최신 버전을 사용 중입니다.',
  },
  'Settings.AppManagement.update.title': {
    en: 'Click Update to use the latest version of Quillorn!',
    ko: '새 버전이 나왔습니다. 업데이트를 눌러 주세요.',
  },
  'Settings.AppManagement.checkUpdateInfo.title': {
    en: 'Checking for update information.',
    ko: '업데이트를 확인하고 있습니다.',
  },
  'Settings.AppManagement.down.title': {
    en: 'Downloading updates.',
    ko: '업데이트를 다운로드하고 있습니다.',
  },
  'Settings.AppManagement.restart.title': {
    en: 'Update completed! The app will restart shortly.',
    ko: '업데이트가 완료되었습니다. 잠시 후 앱이 다시 시작됩니다.',
  },
  'Settings.AppManagement.update.support.title': {
    en: 'Update your app to use this feature.',
    ko: '이 기능을 이용하려면 앱을 업데이트해 주세요.',
  },
  'Settings.AppManagement.update.copyTrading.title': {
    en: 'Update your app to access live Copy Trading.',
    ko: '실시간 카피 트레이딩을 이용하려면 앱을 업데이트해 주세요.',
  },
  'Settings.AppManagement.update.alert.title': { en: 'Update Available', ko: '업데이트 안내' },
  'Settings.AppManagement.update.alert.message': {
    en: 'Use the latest version of Quillorn. Update now! ',
    ko: '퀼론의 새 버전이 나왔습니다. 지금 업데이트해 주세요.',
  },
  'Settings.AppManagement.update.alert.confirm.title': { en: 'Update ', ko: '업데이트' },
  'Settings.AppManagement.campaign.update.alert.title': {
    en: 'Update Available',
    ko: '업데이트 안내',
  },
  'Settings.AppManagement.campaign.update.alert.message': {
    en: 'Update to the latest version of Quillorn to enjoy our newest features! ',
    ko: '퀼론을 최신 버전으로 업데이트하고 새로운 기능을 이용해 보세요.',
  },
  'Settings.AppManagement.campaign.update.alert.confirm.title': { en: 'Update ', ko: '업데이트' },
  'Settings.SettingsGuide.title': { en: 'Help & Guides', ko: '이용 안내' },
  'Settings.SettingsGuide.ad.title': { en: 'Business Inquiries', ko: '제휴 문의' },
  'Settings.SettingsGuide.ad.url': {
    en: serviceLinks.businessInquiry.en,
    ko: serviceLinks.businessInquiry.ko,
  },
  'Settings.SettingsGuide.term.title': { en: 'Terms & Conditions', ko: '이용약관' },
  'Settings.SettingsGuide.term.url': {
    en: `${serviceLinks.web}/en/terms/terms-and-conditions`,
    ko: `${serviceLinks.web}/ko/terms/terms-and-conditions`,
  },
  'Settings.SettingsGuide.privacy.title': { en: 'Privacy Policy', ko: '개인정보 처리방침' },
  'Settings.SettingsGuide.privacy.url': {
    en: `${serviceLinks.web}/en/terms/privacy`,
    ko: `${serviceLinks.web}/ko/terms/privacy`,
  },
  'Settings.SettingsGuide.refund.title': { en: 'Refund Policy', ko: '환불 정책' },
  'Settings.SettingsGuide.refund.url': {
    en: `${serviceLinks.web}/en/terms/refund`,
    ko: `${serviceLinks.web}/ko/terms/refund`,
  },
  'Settings.SettingsGuide.pointRule.title': { en: 'Point Rules', ko: '포인트 정책' },
  'Settings.SettingsGuide.pointRule.url': {
    en: `${serviceLinks.web}/en/terms/point`,
    ko: `${serviceLinks.web}/ko/terms/point`,
  },
})
