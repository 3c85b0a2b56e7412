import { registerRootComponent } from 'expo'
import { createElement } from 'react'
import { enableFreeze, enableScreens } from 'react-native-screens'
import { CACHE_KEY_DEVICE_RANDOM_ID } from '@/core/config/constants'
import { shortId } from '@/core/device/randomId'
import { httpClient } from '@/core/http/client'
import { handleNetworkErrorInterceptor } from '@/core/http/developer'
import {
  KEY_ENABLE_DEVELOPER_MODE,
  KEY_ENABLE_NETWORK_ERROR_WARNING,
  KEY_ENABLE_NETWORK_LOG,
} from '@/core/http/developerSettings'
import { networkLog } from '@/core/http/networkLog'
import { kvGetBoolean, kvGetString, kvSetString } from '@/core/storage/store'
import { Root } from './Root'

httpClient.setTimeOut(10_000)
enableScreens()
enableFreeze()
startDeveloperTools()
httpClient.setHeader('unique-id', deviceId())

/** Started for background work only, the app runs its entry and shows nothing. */
registerRootComponent(function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  return isHeadless ? null : createElement(Root)
})

function startDeveloperTools() {
  if (!kvGetBoolean(KEY_ENABLE_DEVELOPER_MODE)) return
  if (kvGetBoolean(KEY_ENABLE_NETWORK_LOG)) networkLog.start()
  handleNetworkErrorInterceptor(true, kvGetBoolean(KEY_ENABLE_NETWORK_ERROR_WARNING) ?? false)
}

/** Made once for an installation; the service knows the device by it. */
function deviceId() {
  const stored = kvGetString(CACHE_KEY_DEVICE_RANDOM_ID)
  if (stored) return stored
  const made = shortId()
  kvSetString(CACHE_KEY_DEVICE_RANDOM_ID, made)
  return made
}
