import { Alert } from '@/core/feedback/Alert'
import { getMessage } from '@/i18n/getMessage'

/** Says that no answer was had. */
export const networkAlert = (message: string, isOutdated?: () => boolean) =>
  Alert.show({
    pageName: 'network_error',
    title: getMessage('info.title'),
    message,
    touchable: false,
    isOutdated,
  })
