import { SECOND } from '@/core/config/time'
import { appState } from '@/core/device/appState'
import { links } from '@/core/device/links'
import { notifications } from '@/core/device/notifications'
import { pushMessaging, type PushMessage } from '@/core/device/pushMessaging'
import { supportMessenger } from '@/core/device/supportMessenger'
import { makeWay } from '@/core/feedback/makeWay'
import { handleAppUrl } from '@/core/links/handleAppUrl'
import {
  clearOldNotificationChannelForAndroid,
  createNotificationChannelForAndroid,
} from '@/core/push/channels'
import { registerOnceAllowed } from '@/core/push/initializePushNotification'
import { handleReceivedMessageOnForeground } from '@/core/push/messages'
import { handleClickedMessageOnBackground } from '@/core/push/presses'
import { queryClient } from '@/core/query/queryClient'
import { signedInId } from '@/core/session/currentUser'
import { everyCopyBotOf } from '@/features/copy/bots/queries/copyBot'
import { reloadCopyBots } from '@/features/copy/bots/queries/copyBots'
import { reloadInvoices } from '@/features/copy/shared/queries/invoices'
import { reloadWallet } from '@/features/rewards/queries/wallet'

async function openTappedMessage() {
  const message = await pushMessaging.takeOpeningMessage()
  if (message) await handleClickedMessageOnBackground(message)
}

/** The app sends its users to a computer to pay: whoever is back wants to see that they have. */
function reloadCopying() {
  const userId = signedInId()
  if (!userId) return
  reloadInvoices(userId)
  void reloadCopyBots()
  // Not their histories: for a bot that is just being unlinked, these would tell that it is gone.
  void queryClient.invalidateQueries({ queryKey: everyCopyBotOf(userId) })
}

let dueReload: ReturnType<typeof setTimeout> | undefined

/** The screen below a message has to agree with it. Several often come together, for which one reload is enough. */
function reloadAfter({ data }: PushMessage) {
  const isAboutCopying = /^(bot|stop|take|invoice|fee)\b/.test(data?.kind ?? '')
  if (!isAboutCopying || data?.account_id !== signedInId()) return
  dueReload ??= setTimeout(() => {
    dueReload = undefined
    reloadCopying()
    // The wallet pays invoices by itself.
    void reloadWallet(signedInId())
  }, 2 * SECOND)
}

/** Whatever reaches the app from outside while it is drawn, and what brought the user here. */
export function listenToOutside() {
  let lastState = appState.current()
  const stopStates = appState.listen(state => {
    if (state === 'active' && lastState !== 'active') {
      void openTappedMessage()
      reloadCopying()
      void registerOnceAllowed()
      void notifications.setBadgeCount(0)
    }
    lastState = state
  })

  supportMessenger.setBottomInset(20)
  void notifications.setBadgeCount(0)
  void createNotificationChannelForAndroid()
  void clearOldNotificationChannelForAndroid()
  void openTappedMessage()
  const stopMessages = pushMessaging.listen(message => {
    void handleReceivedMessageOnForeground(message)
    reloadAfter(message)
  })

  void links.initial().then(address => handleAppUrl(address ?? ''))
  const stopLinks = links.listen(address => {
    makeWay()
    handleAppUrl(address)
  })

  return () => {
    stopStates()
    stopMessages()
    stopLinks()
  }
}
