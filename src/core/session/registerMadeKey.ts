import type { ApiResult } from '@/core/http/api'
import { askOnce } from '@/core/query/reload'
import { rememberUser, signedInId } from './currentUser'
import { sendOnce, useIsUnderWay } from './sendOnce'
import { meOf, reloadMe } from './useMe'

const madeAt = (exchange: string) => `register key ${exchange}`

export const useIsKeyBeingMade = (exchange: string) => useIsUnderWay(madeAt(exchange))

const keysAt = async (exchange: string, userId: string) =>
  (await askOnce(meOf(userId)))?.keys?.filter(key => key.exchange === exchange) ?? []

/**
 * Connects a key that the exchange itself has made, with the code that its page returned. `answerOf` gives
 * the answer that was lost, if the key is there all the same.
 */
export function registerMadeKey<T>(
  exchange: string,
  call: () => Promise<ApiResult<T>>,
  answerOf: (keyId: string) => Partial<T>,
  tell?: (failure: unknown) => void,
) {
  const isSameUser = rememberUser()
  let known: string[] | undefined
  return sendOnce({
    what: madeAt(exchange),
    async call() {
      // Nobody knows the new key yet: only one that wasn't there before shows that the code was taken.
      known = await keysAt(exchange, signedInId()).then(
        keys => keys.map(({ key_id }) => key_id),
        () => undefined,
      )
      // A notification may have switched accounts meanwhile, and the key would be the other one's.
      if (!isSameUser()) throw new Error('Another user is current.')
      return call()
    },
    async look(userId) {
      const keys = known && (await keysAt(exchange, userId))
      const added = keys?.find(({ key_id }) => !known?.includes(key_id))
      return added && answerOf(added.key_id)
    },
    apply: () => reloadMe(),
    tell,
  })
}
