import { inAppBrowser } from '@/core/device/inAppBrowser'
import { links } from '@/core/device/links'
import { tellOfFailure } from '@/core/http/results'
import { signedInId } from '@/core/session/currentUser'

const isWebPage = (address: string) => /^https?:/i.test(address)

// Mail, telephone, store and wallet: an address of another kind could reach into the device.
const mayLeave = (address: string) =>
  isWebPage(address) || /^(mailto|tel|market|solana|phantom):/i.test(address)

async function openInApp(address: string) {
  try {
    if (!(await inAppBrowser.isAvailable())) return false
    await inAppBrowser.open(address)
    return true
  } catch {
    return false
  }
}

/** Opens what no screen of the app shows. Settles when it is open; in the in-app browser, when that has closed. */
export async function openPage(address: string, isInApp = true, onClose?: () => void) {
  if (!mayLeave(address)) return
  if (isInApp && isWebPage(address) && (await openInApp(address))) return onClose?.()
  // There may be nothing on the device that takes it.
  await links.open(address).catch(() => {})
}

/**
 * Opens a page that knows the signed-in user by a token in its address, and no page of anybody else: a link
 * or a message may name a stranger's id. Without the service's answer nothing opens, which the user is told.
 * Whoever has gone elsewhere meanwhile, as `isWanted` tells, is left alone.
 */
export async function openSignedPage(
  userId: string | undefined,
  addressOf: (userId: string) => Promise<string>,
  isWanted = () => true,
) {
  const isExpected = () => Boolean(userId) && userId === signedInId() && isWanted()
  if (!userId || !isExpected()) return
  try {
    const page = await addressOf(userId)
    if (isExpected()) await openPage(page)
  } catch (failure) {
    if (isExpected()) tellOfFailure(failure)
  }
}
