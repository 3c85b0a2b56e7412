import { defineMessages } from '../defineMessages'

export const LastDatePicker = defineMessages({
  'LastDatePicker.item.text': { en: 'Last {day} days', ko: '지난 {day}일' },
  'LastDatePicker.item.all.text': { en: 'All', ko: '전체' },
  'LastDatePicker.cancel.text': { en: 'Cancel', ko: '취소' },
  'LastDatePicker.confirm.text': { en: 'Confirm', ko: '확인' },
})
