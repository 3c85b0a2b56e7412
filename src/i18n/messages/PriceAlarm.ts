/*
 * Holds the English and Korean texts for listing, adding and deleting price alerts. The list texts
 * separate active alerts from triggered ones, and the editor texts cover choosing a token and
 * exchange, entering a target price and confirming that the alert was added.
 */
import { defineMessages } from '../defineMessages'

/**
 * The triggerDate sentences carry {price} inside the text because its place differs: English puts
 * it last, Korean first. The editor's above and below labels have no placeholder, so the two sets
 * can't be swapped. The date.format entry is a pattern, not wording: translating its letters would
 * break it. Clearing the list concerns triggered alerts only, as the question in alert.desc says.
 */
export const PriceAlarm = defineMessages({
  'PriceAlarm.PriceAlarmList.title': { en: 'Price Alert', ko: '가격 알림' },
  'PriceAlarm.PriceAlarmList.triggerDate.below': { en: 'is below {price}', ko: '{price} 이하' },
  'PriceAlarm.PriceAlarmList.triggerDate.above': { en: 'is above {price}', ko: '{price} 이상' },
  'PriceAlarm.PriceAlarmList.triggerDate.date.format': {
    en: 'MMM dd, yyyy HH:mm',
    ko: 'yyyy. MM. dd HH:mm',
  },
  'PriceAlarm.PriceAlarmList.list.active.title': { en: 'Active', ko: '활성화된 알림' },
  'PriceAlarm.PriceAlarmList.list.active.add': { en: 'Add Alert', ko: '알림 추가' },
  'PriceAlarm.PriceAlarmList.list.previous.title': { en: 'Triggered', ko: '지난 알림' },
  'PriceAlarm.PriceAlarmList.list.delete.button.title': { en: 'Delete', ko: '삭제' },
  'PriceAlarm.PriceAlarmList.list.duplicate.button.title': { en: 'Duplicate', ko: '복사' },
  'PriceAlarm.PriceAlarmList.alert.desc': {
    en: 'Are you sure you want to delete all triggered price alerts?',
    ko: '지난 알림을 모두 삭제하시겠습니까?',
  },
  'PriceAlarm.PriceAlarmList.PriceAlarmHeader.deleteAll.title': {
    en: 'Clear All',
    ko: '모두 삭제',
  },
  'PriceAlarm.PriceAlarmEditor.title': { en: 'Add Alert', ko: '새 알림 등록' },
  'PriceAlarm.PriceAlarmEditor.selectPair.placeholder': { en: 'Token', ko: '토큰' },
  'PriceAlarm.PriceAlarmEditor.selectExchange.placeholder': { en: 'Exchange', ko: '거래소' },
  'PriceAlarm.PriceAlarmEditor.currentPrice.title': { en: 'Current Price', ko: '현재 가격' },
  'PriceAlarm.PriceAlarmEditor.lastPrice': {
    en: 'Last known price: {price}',
    ko: '마지막으로 확인된 가격: {price}',
  },
  'PriceAlarm.PriceAlarmEditor.targetPrice.title': { en: 'Enter Target Price', ko: '목표 가격' },
  'PriceAlarm.PriceAlarmEditor.targetPrice.above': { en: 'is above', ko: '이상일 때 알림' },
  'PriceAlarm.PriceAlarmEditor.targetPrice.below': { en: 'is below', ko: '이하일 때 알림' },
  'PriceAlarm.PriceAlarmEditor.add.btn': { en: 'Add Alert', ko: '알림 추가' },
  'PriceAlarm.PriceAlarmEditor.added': {
    en: 'The alert has been added.',
    ko: '알림이 등록되었습니다.',
  },
  'PriceAlarm.stringListPicker.pairPicker.title': { en: 'Select Pair', ko: '페어 선택' },
})
