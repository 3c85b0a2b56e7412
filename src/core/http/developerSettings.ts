import { kvGetBoolean } from '@/core/storage/store'

export const KEY_ENABLE_DEVELOPER_MODE = 'KEY_ENABLE_DEVELOPER_MODE'
export const KEY_ENABLE_NETWORK_LOG = 'KEY_ENABLE_NETWORK_LOG'
export const KEY_ENABLE_NETWORK_ERROR_WARNING = 'KEY_ENABLE_NETWORK_ERROR_WARNING'
export const KEY_API_ENDPOINT_TYPE = 'KEY_API_ENDPOINT_TYPE'
export const KEY_LOCAL_IP = 'KEY_LOCAL_IP'
export const KEY_LOCAL_PORT = 'KEY_LOCAL_PORT'

export const isDeveloperMode = () => kvGetBoolean(KEY_ENABLE_DEVELOPER_MODE) ?? false
