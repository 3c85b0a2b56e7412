import { getMessage } from '@/i18n/getMessage'
import { Alert } from './Alert'

/** Says why a press doesn't lead on as things stand on the screen, and goes with that. */
export const screenAlert = (
  pageName: string,
  message: string,
  title: 'info.title' | 'error.title' = 'info.title',
) => Alert.show({ pageName, isOfScreen: true, title: getMessage(title), message })
