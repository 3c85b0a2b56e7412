import { defineMessages } from '../defineMessages'

export const constants = defineMessages({
  'constants.privacy_0': { en: 'Open to followers', ko: '구독자에게 공개' },
  'constants.privacy_1': { en: 'Open', ko: '공개' },
  'constants.privacy_2': { en: 'Private', ko: '비공개' },
  'constants.privacy_3': { en: 'Spy Mode', ko: '완전 비공개' },
  'constants.ads_msg_night_enabled_1': { en: 'Agree', ko: '동의' },
  'constants.ads_msg_night_enabled_0': { en: 'Disagree', ko: '미동의' },
  'constants.ads_msg_night_enabled_-1': { en: '', ko: '' },
  'constants.ads_msg_enabled_1': { en: 'Agree', ko: '동의' },
  'constants.ads_msg_enabled_0': { en: 'Disagree', ko: '미동의' },
  'constants.ads_msg_enabled_-1': { en: '', ko: '' },
  'constants.post_visibility.1': { en: 'Public - Anyone', ko: '전체 공개' },
  'constants.post_visibility.0': { en: 'Private - Subscribers', ko: '구독자 공개' },
  'constants.order.type.buy': { en: 'Buy', ko: '매수' },
  'constants.order.type.sell': { en: 'Sell', ko: '매도' },
  'constants.order.type.deposit': { en: 'Deposit', ko: '입금' },
  'constants.order.type.withdraw': { en: 'Withdraw', ko: '출금' },
  'constants.nicknameRequirements': {
    en: 'Alphanumeric characters, underscores, and brackets are allowed.',
    ko: '영문, 숫자, 밑줄, 대괄호만 사용할 수 있습니다.',
  },
  'constants.nicknameRequirements.ko': {
    en: 'Alphanumeric characters, underscores, and brackets are allowed.',
    ko: '알파벳과 한글, 숫자, 대괄호, 밑줄만 허용합니다.',
  },
  'constants.format.approximately': { en: '≈', ko: '≈' },
})
