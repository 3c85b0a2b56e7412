import { Alert } from '@/core/feedback/Alert'
import { sendEventError } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import type { ApiError } from './api'

/** Shows a refusal in the server's own words; the general text stands in where there are none. */
export function apiErrorAlert(
  { status, error }: ApiError,
  message = error || getMessage('error.code.5000'),
  isOwed = false,
) {
  sendEventError('api', { status, message: error })
  Alert.show({
    pageName: 'api_error',
    type: 'default',
    title: getMessage('error.title'),
    message,
    isOwed,
  })
}
