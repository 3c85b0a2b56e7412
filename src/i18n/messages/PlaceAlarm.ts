/*
 * Supplies the title and button label for a price alert list that is still empty.
 */
import { defineMessages } from '../defineMessages'

export const PlaceAlarm = defineMessages({
  'PlaceAlarm.PriceAlarmList.priceAlarm.empty.title': {
    en: 'No Alerts have been set.',
    ko: '등록된 알림이 없습니다.',
  },
  'PlaceAlarm.PriceAlarmList.priceAlarm.empty.btn': { en: 'Add Alert', ko: '알림 추가' },
})
