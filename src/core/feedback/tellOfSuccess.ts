import { getMessage } from '@/i18n/getMessage'
import { showToast } from './showToast'

/** A text with the name of what it is about, for an alert or a toast: whoever reads it may be elsewhere. */
export const textAbout = (text: string, name?: string) =>
  name ? getMessage('Alert.text.about', { name, text }) : text

export const tellOfSuccess = (text: string, name?: string) =>
  showToast({ type: 'default', iconType: 'success', text: textAbout(text, name) })
