import { Platform } from 'react-native'
import { DEVELOPMENT_APP_ID } from '@/core/config/constants'
import { deviceInfo } from '@/core/device/deviceInfo'
import { kvGetBoolean } from '@/core/storage/store'

export const KEY_ENABLE_DEVELOPER_MODE = 'KEY_ENABLE_DEVELOPER_MODE'
export const KEY_ENABLE_NETWORK_LOG = 'KEY_ENABLE_NETWORK_LOG'
export const KEY_ENABLE_NETWORK_ERROR_WARNING = 'KEY_ENABLE_NETWORK_ERROR_WARNING'
export const KEY_API_ENDPOINT_TYPE = 'KEY_API_ENDPOINT_TYPE'
export const KEY_LOCAL_IP = 'KEY_LOCAL_IP'
export const KEY_LOCAL_PORT = 'KEY_LOCAL_PORT'

export const isDeveloperMode = () => kvGetBoolean(KEY_ENABLE_DEVELOPER_MODE) ?? false

/**
 * Whether the app may talk to a server of a developer's own. The setting outlives who has made it, and the
 * next one's password would go there: so not on phones with the app that everybody has.
 */
export const mayAskLocalServer = () =>
  Platform.OS === 'web' || __DEV__ || deviceInfo.applicationId === DEVELOPMENT_APP_ID
