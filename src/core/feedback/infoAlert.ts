import { getMessage } from '@/i18n/getMessage'
import { Alert } from './Alert'

/** Says how things are, where that is nobody's error. */
export const infoAlert = (pageName: string, message: string, isOutdated?: () => boolean) =>
  Alert.show({
    pageName,
    title: getMessage('info.title'),
    message,
    touchable: false,
    isOwed: true,
    isOutdated,
  })
