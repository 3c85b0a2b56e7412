import { serviceLinks } from '@/core/config/serviceLinks'
import { defineMessages } from '../defineMessages'

export const Common = defineMessages({
  'Common.text.saved': {
    en: 'Your changes have been saved.',
    ko: '변경 내용이 저장되었습니다.',
  },
  'Common.NeverAgain.never.title': { en: 'Do not repeat this message', ko: '다시 보지 않기' },
  'Common.Api.Guides': {
    en: `${serviceLinks.helpCentre}/en/api-keys`,
    ko: `${serviceLinks.helpCentre}/ko/api-keys`,
  },
  'Common.ip.copy.btn': { en: 'Copy', ko: '복사' },
  'Common.ipAddress.title': { en: 'Copy IP addresses', ko: 'IP 주소 복사' },
  'Common.ip.toast.desc': {
    en: 'IP addresses have been copied to your clipboard.',
    ko: 'IP 주소를 복사했습니다.',
  },
  'Common.pro.ipAddress.title': { en: 'Copy PRO IPs', ko: 'PRO IP 복사' },
  'Common.pro.ip.toast.desc': { en: 'PRO IPs copied.', ko: 'PRO IP를 복사했습니다.' },
  'Common.text.badge.live': { en: 'Live', ko: '진행 중' },
  'Common.text.badge.soon': { en: 'Soon', ko: '시작 대기' },
  'Common.text.badge.ended': { en: 'Ended', ko: '종료' },
})
