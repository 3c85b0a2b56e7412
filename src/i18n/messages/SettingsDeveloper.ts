/*
 * Holds the English and Korean wording for the developer settings: the mode switch, network
 * logging and error warnings, the choice of API endpoint, and the explanation of when the mode is
 * shown. The table is built once at module load through defineMessages and exported, and it
 * contains text only, so changing a string here switches no server and alters no condition.
 */
import { defineMessages } from '../defineMessages'

/**
 * The explanation under appear.desc is a single string per language, with its three numbered cases
 * separated by \n; a new case needs its own number and line break in both en and ko. Those cases
 * only describe when the mode appears, so they have to be reworded by hand if the conditions
 * change. The ip and port placeholders are sample input rather than words, which is why en and ko
 * are identical there; they are hints for the shape of an entry, not default values set by this
 * table.
 */
export const SettingsDeveloper = defineMessages({
  'SettingsDeveloper.SettingsDeveloper.title': { en: 'Developer Mode', ko: '개발자 모드' },
  'SettingsDeveloper.SettingsDeveloper.enableDeveloperMode.title': {
    en: 'Developer Mode',
    ko: '개발자 모드',
  },
  'SettingsDeveloper.SettingsDeveloper.enableNetworkLog.title': {
    en: 'Network Log',
    ko: '네트워크 로그',
  },
  'SettingsDeveloper.SettingsDeveloper.enableNetworkErrorWarning.title': {
    en: 'Network Error Warning',
    ko: '네트워크 오류 경고',
  },
  'SettingsDeveloper.SettingsDeveloper.endpoint.title': {
    en: 'API Endpoint',
    ko: 'API 엔드포인트',
  },
  'SettingsDeveloper.SettingsDeveloper.appear.title': {
    en: 'Developer mode appears in the following situations:',
    ko: '개발자 모드는 다음과 같은 경우에 표시됩니다.',
  },
  'SettingsDeveloper.SettingsDeveloper.appear.desc': {
    en: '1. The app was installed directly by a developer over USB.\n2. The signed-in account is an administrator.\n3. Developer mode was switched on with another account on this device.',
    ko: '1. 개발자가 USB로 앱을 직접 설치한 경우\n2. 로그인한 계정이 관리자인 경우\n3. 이 기기의 다른 계정에서 개발자 모드를 켠 경우',
  },
  'SettingsDeveloper.EndpointModal.title': { en: 'API Endpoint', ko: 'API 엔드포인트' },
  'SettingsDeveloper.EndpointModal.type.production.title': { en: 'Production', ko: '운영 서버' },
  'SettingsDeveloper.EndpointModal.type.development.title': { en: 'Development', ko: '개발 서버' },
  'SettingsDeveloper.EndpointModal.type.local.title': { en: 'Local Server', ko: '로컬 서버' },
  'SettingsDeveloper.EndpointModal.type.local.desc': {
    en: 'Local Server Details',
    ko: '로컬 서버 정보',
  },
  'SettingsDeveloper.EndpointModal.type.local.ip.placeholder': {
    en: '192.168.0.1',
    ko: '192.168.0.1',
  },
  'SettingsDeveloper.EndpointModal.type.local.port.placeholder': { en: '8080', ko: '8080' },
  'SettingsDeveloper.EndpointModal.type.local.done': { en: 'Save', ko: '저장' },
})
