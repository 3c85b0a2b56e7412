import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { tellOfNewKey } from '@/core/exchanges/aboutKey'
import type { ApiKeyInput } from '@/core/exchanges/apiKeys'
import { connectedKeyId, registerKey } from '@/core/exchanges/registerKey'
import { ApiStatus } from '@/core/http/api'
import { refusalOf } from '@/core/http/results'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { cellStore, hasSeenNewKeyTooltipKey } from '@/core/state/cells'
import { sendEvent } from '@/core/telemetry/events'
import { useIsMounted } from '@/ui/shared/useIsMounted'

const pointOutNewKey = () => cellStore.set(hasSeenNewKeyTooltipKey, false)

/**
 * Connects a typed key for whoever has opened the check. Once they have left it they don't expect a key any more,
 * and another user has no part in it.
 */
export function useKeyRegistration(keyInfo: ApiKeyInput) {
  const [isSameUser] = useState(rememberUser)
  const isMounted = useIsMounted()
  const navigation = useNavigation()
  const isHere = () => isMounted() && isSameUser()

  /** Gives the key once it is connected, if the user is still here. */
  const register = async (tell: Parameters<typeof registerKey>[1]) => {
    if (!isHere()) return undefined
    const answer = await registerKey(keyInfo, tell)
    const event = `api_create__key_api_${answer?.key ? 'succeed' : 'failed'}`
    sendEvent(event, { exchange: keyInfo.exchange })
    if (!answer?.key) return undefined
    pointOutNewKey()
    // Whoever is elsewhere meanwhile stays there, and hears of it: after going back they may be typing the next key.
    if (!isHere() || !navigation.isFocused()) tellOfNewKey(keyInfo)
    return isHere() ? answer.key : undefined
  }

  /** The id of a key that is refused as known, and is this user's own from a press whose end they didn't hear. */
  const findConnected = async (failure: unknown) => {
    if (refusalOf(failure)?.status !== ApiStatus.DuplicateAPIKey || !isSameUser()) return undefined
    const id = await connectedKeyId(signedInId(), keyInfo).catch(() => undefined)
    if (id !== undefined) pointOutNewKey()
    return id
  }

  return { isHere, register, findConnected }
}
