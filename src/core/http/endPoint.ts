import { PRODUCTION_API_URL, TEST_SERVER_API_URL } from '@/core/config/constants'
import { kvGetString } from '@/core/storage/store'
import {
  isDeveloperMode,
  KEY_API_ENDPOINT_TYPE,
  KEY_LOCAL_IP,
  KEY_LOCAL_PORT,
  mayAskLocalServer,
} from './developerSettings'

/** The base address of the request about to be made: a developer may change it while the app runs. */
export function getAPIEndPoint() {
  if (!isDeveloperMode()) return PRODUCTION_API_URL
  switch (kvGetString(KEY_API_ENDPOINT_TYPE) ?? 'production') {
    case 'development':
      return TEST_SERVER_API_URL
    case 'local': {
      if (!mayAskLocalServer()) return PRODUCTION_API_URL
      const address = kvGetString(KEY_LOCAL_IP) ?? ''
      const port = kvGetString(KEY_LOCAL_PORT) ?? ''
      return port ? `http://${address}:${port}/v3` : `https://${address}/v3`
    }
    default:
      return PRODUCTION_API_URL
  }
}
