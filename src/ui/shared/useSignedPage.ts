import { useNavigation } from '@react-navigation/native'
import { Platform } from 'react-native'
import { TWO_TAPS } from '@/core/config/time'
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
  const { isRunning, run, letGo } = useOneAtATime()
  const openPage = (addressOf: (userId: string) => Promise<string>) =>
    run(async () => {
      const userId = signedInId()
      const findAddress = async () => {
        const address = await addressOf(userId)
        // A browser opens the page beside the app, which stays in use meanwhile.
        if (Platform.OS === 'web') setTimeout(letGo, TWO_TAPS)
        return address
      }
      await openSignedPage(userId, findAddress, isFocused)
      onBack?.(userId)
    })
  return { openPage, isOpening: isRunning }
}
