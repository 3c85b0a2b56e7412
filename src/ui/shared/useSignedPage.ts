import { useNavigation } from '@react-navigation/native'
import { openSignedPage } from '@/core/links/openPage'
import { signedInId } from '@/core/session/currentUser'
import { useOneAtATime } from './useOneAtATime'

/**
 * For pages of the web site that know the signed-in user. Each opening takes a token that signs in once, so
 * there is one at a time. Nobody gets the page of a user who isn't current any more, nor one that they have
 * turned away from. `openPage` settles when the user is back, and `onBack` runs then.
 */
export function useSignedPage(onBack?: (userId: string) => unknown) {
  const { isFocused } = useNavigation()
  const { isRunning, run } = useOneAtATime()
  const openPage = (addressOf: (userId: string) => Promise<string>) =>
    run(async () => {
      const userId = signedInId()
      await openSignedPage(userId, addressOf, isFocused)
      onBack?.(userId)
    })
  return { openPage, isOpening: isRunning }
}
