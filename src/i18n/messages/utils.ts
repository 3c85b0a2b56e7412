import { defineMessages } from '../defineMessages'

export const utils = defineMessages({
  'utils.common.notCopied': {
    en: "It couldn't be copied. The clipboard still holds what was there before.",
    ko: '복사하지 못했습니다. 클립보드에는 이전 내용이 남아 있습니다.',
  },
  'utils.common.getRelativeTime.now': { en: 'Just now', ko: '방금' },
  'utils.common.getRelativeTime.minutes': {
    en: '{minute, plural, =1 {1 minute ago} other {# minutes ago}}',
    ko: '{minute}분 전',
  },
  'utils.common.getRelativeTime.hours': {
    en: '{hours, plural, =1 {1 hour ago} other {# hours ago}}',
    ko: '{hours}시간 전',
  },
  'utils.common.getRelativeTime.date.format': { en: 'MMM dd, yyyy', ko: 'yyyy년 MM월 dd일' },
  'utils.common.getRelativeTime.dateWithTime.format': {
    en: 'MMM dd, yyyy HH:mm',
    ko: 'yyyy년 MM월 dd일 HH:mm',
  },
  'utils.common.getRelativeTime.dateWithTime.withoutDateType.format': {
    en: 'MMM dd, yyyy HH:mm',
    ko: 'yyyy.MM.dd HH:mm',
  },
  'utils.common.date.fullTime.format': { en: 'MMM dd, yyyy - HH:mm', ko: 'yyyy.MM.dd - HH:mm' },
  'utils.common.date.monthly.format': { en: 'MMM, yyyy', ko: 'yyyy년 MM월' },
  'utils.common.date.yearMonth.symple.format': { en: 'MMM, yyyy', ko: 'yyyy.MM' },
  'utils.common.date.monthDay.format': { en: 'MMM dd', ko: 'MM월 dd일' },
  'utils.common.dateWithTime.dot.format3': { en: 'HH:mm, MMM dd', ko: 'MM.dd HH:mm' },
  'utils.common.date.format': { en: 'MMM dd, yyyy', ko: 'yyyy.MM.dd' },
  'utils.common.hoursMinutes.shortest': { en: '{hour}H {minute}M', ko: '{hour}시간 {minute}분' },
  'utils.common.hoursMinutes.due': { en: '{hour}H {minute}M', ko: '{hour}시간 {minute}분 후' },
  'utils.common.d.day': { en: 'D-{day}', ko: 'D-{day}' },
})
