import { Alert, type AlertOptions } from '@/core/feedback/Alert'
import { getMessage } from '@/i18n/getMessage'

/** Says that nothing was reached. */
export const offlineAlert = (options?: Pick<AlertOptions, 'isOutdated'>) =>
  Alert.show({
    pageName: 'network_error',
    title: getMessage('info.title'),
    message: getMessage('Network.check.alert.message'),
    touchable: false,
    ...options,
  })
