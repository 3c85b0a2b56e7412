/*
 * Supplies the cancel and confirm button labels for popups.
 */
import { defineMessages } from '../defineMessages'

export const Popup = defineMessages({
  'Popup.cancel.button.title': { en: 'Cancel', ko: '취소' },
  'Popup.confirm.button.title': { en: 'Confirm', ko: '확인' },
})
