import { useEffect, useEffectEvent } from 'react'
import { SECOND } from '@/core/config/time'
import { getLocalDate } from '@/core/display/dates'
import { showToast } from '@/core/feedback/showToast'
import { useMaySpeak } from '@/core/feedback/useMaySpeak'
import { serviceTime } from '@/core/http/serviceTime'
import { openWeb } from '@/core/links/openWeb'
import { useStoredList, useStoredString } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetList } from '@/core/storage/store'
import { sendEvent, sendEventError } from '@/core/telemetry/events'
import { useLanguage } from '@/i18n/language'
import type { FloatingMessage } from '../api/messages'
import { useCacheGetFloatingMessage } from '../queries/messages'
import { chooseMessage, isForScreen, withShown, type ShownMessage } from './chooseMessage'
import { useFocusedRoute } from './useFocusedRoute'

const AFTER_OPENING = 1500
const LASTS = 5 * SECOND

/** Shows the service's messages, each once over the screen that it is for, and one a day at most. */
export function ZelFloatingMessage() {
  const { data: messages = [] } = useCacheGetFloatingMessage()
  const { language } = useLanguage()
  const isKorean = language === 'ko'
  // Both belong to the phone, whoever is signed in.
  const [lastDate, setLastDate] = useStoredString(StorageKeys.DateFloatMessageShown)
  const [shown, setShown] = useStoredList<ShownMessage>(StorageKeys.ListFloatMessageShown)
  const route = useFocusedRoute()
  const maySpeak = useMaySpeak()

  const strays = messages.filter(message => !isForScreen(message))
  const strayRoutes = strays.map(({ action_url }) => action_url?.app).join()
  useEffect(() => {
    if (!strayRoutes) return
    for (const stray of strayRoutes.split(','))
      sendEventError('floating_banner__not_match_route_name', { route: stray })
  }, [strayRoutes])

  const message = chooseMessage(messages, shown, language)
  const isDue = message !== undefined && message.action_url?.app === route?.name && maySpeak

  const note = ({ id, end_at }: FloatingMessage) => {
    setLastDate(getLocalDate())
    const latest = kvGetList<ShownMessage>(StorageKeys.ListFloatMessageShown)
    setShown(withShown(latest, { id, end_at }, serviceTime()))
  }
  const press = ({ button_url }: FloatingMessage) => {
    const address = isKorean ? button_url?.app_ko : button_url?.app_en
    if (!address) return
    sendEvent('floating_message__button_pressed')
    void openWeb(address)
  }
  const show = useEffectEvent(() => {
    if (!message || lastDate === getLocalDate()) return
    showToast({
      type: 'default',
      contentType: 'floating',
      text: message.text?.[language],
      emoji: message.emoji,
      buttonText: message.button_text?.[language],
      visibilityTime: LASTS,
      onPress: () => press(message),
      onDismiss: () => note(message),
    })
  })
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(show, AFTER_OPENING)
    return () => clearTimeout(timer)
  }, [isDue, message?.id, route?.key])

  return null
}
