import { registerRootComponent } from 'expo'
import { createElement } from 'react'
import { enableScreens } from 'react-native-screens'
import { DEVELOPMENT_APP_ID } from '@/core/config/constants'
import { SECOND } from '@/core/config/time'
import { backButton } from '@/core/device/backButton'
import { crashReports } from '@/core/device/crashReports'
import { deviceInfo } from '@/core/device/deviceInfo'
import { inFront } from '@/core/device/nextInFront'
import { notifications } from '@/core/device/notifications'
import { pushMessaging } from '@/core/device/pushMessaging'
import { outliveErrors } from '@/core/device/uncaughtErrors'
import { httpClient } from '@/core/http/client'
import { handleNetworkErrorInterceptor } from '@/core/http/developer'
import {
  isDeveloperMode,
  KEY_ENABLE_NETWORK_ERROR_WARNING,
  KEY_ENABLE_NETWORK_LOG,
} from '@/core/http/developerSettings'
import { networkLog } from '@/core/http/networkLog'
import { navigateGoBack } from '@/core/navigation/navigation'
import {
  displayDeveloperSettingNotification,
  displayNetworkLogViewerNotification,
} from '@/core/push/developerNotifications'
import { initializePushNotification } from '@/core/push/initializePushNotification'
import { handleReceivedMessageOnBackgroundAndroid } from '@/core/push/messages'
import { handleBackgroundMessageEvent, handleForegroundMessageEvent } from '@/core/push/presses'
import { tellOfFormerSignOuts } from '@/core/session/accountCalls'
import { kvGetBoolean } from '@/core/storage/store'
import { setRequestHeaders } from './requestHeaders'
import { withFirstRanking } from './withFirstRanking'

httpClient.setTimeOut(10 * SECOND)
enableScreens()
if (deviceInfo.applicationId === DEVELOPMENT_APP_ID) crashReports.setEnabled(true)
startDeveloperTools()
setRequestHeaders()

tellOfFormerSignOuts()

// A background message starts the app too, and needs no new registration.
void inFront().then(() => initializePushNotification())
notifications.setBackgroundEventHandler(handleBackgroundMessageEvent)
notifications.setForegroundEventHandler(handleForegroundMessageEvent)
pushMessaging.setBackgroundHandler(handleReceivedMessageOnBackgroundAndroid)
// The newest listener is asked first, so this one gets what nobody else took.
backButton.listen(navigateGoBack)

/** Started for background work only, the app runs its entry and shows nothing. */
function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  return isHeadless ? null : createElement(loadRoot())
}
withFirstRanking(loadRoot, () => registerRootComponent(HeadlessCheck))
// Up to here an error leaves nothing that could be used.
outliveErrors()

/** Runs the code of all that is drawn: most of the app's, and background work needs none of it. */
function loadRoot() {
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  return (require('./Root') as typeof import('./Root')).Root
}

function startDeveloperTools() {
  if (!isDeveloperMode()) return
  void displayDeveloperSettingNotification()
  if (kvGetBoolean(KEY_ENABLE_NETWORK_LOG)) {
    networkLog.start()
    void displayNetworkLogViewerNotification()
  }
  handleNetworkErrorInterceptor(true, kvGetBoolean(KEY_ENABLE_NETWORK_ERROR_WARNING) ?? false)
}
