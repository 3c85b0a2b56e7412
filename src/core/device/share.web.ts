/*
 * Shares through the browser's own sheet where it has one, and otherwise copies the text or saves
 * the picture. `shareText` gives false for a dismissed sheet just as for a failed one.
 */
import { SECOND } from '@/core/config/time'
import { getMessage } from '@/i18n/getMessage'
import { banners } from './banners.web'
import { clipboard } from './clipboard'
import { gallery } from './gallery'
import type { share as native } from './share'

const NOTE_LASTS = 4 * SECOND

export const share: typeof native = {
  async shareText({ text, url }) {
    if (navigator.share) {
      return navigator.share({ text, url }).then(
        () => true,
        () => false,
      )
    }
    // A desktop browser has no share sheet: the text is ready to be pasted instead.
    const message = [text, url].filter(Boolean).join('\n')
    const isCopied = await clipboard.copy(message)
    // The note says that the text was copied, so a failed copy shows none.
    if (isCopied) {
      const title = getMessage('Recharge.RechargeBank.payCode.copied.desc')
      banners.show({ id: 'share', title, body: message, press: () => banners.remove('share') })
      setTimeout(() => banners.remove('share'), NOTE_LASTS)
    }
    return isCopied
  },
  async sharePicture(uri) {
    const picture = await (await fetch(uri)).blob()
    const files = [new File([picture], 'quillorn.png', { type: picture.type })]
    // `canShare` itself may be missing, which leads to saving too.
    if (!navigator.canShare?.({ files })) return gallery.save(uri)
    await navigator.share({ files }).catch((failure: Error) => {
      // Backing out of the sheet rejects with `AbortError` and counts as done; other failures
      // reach the caller.
      if (failure.name !== 'AbortError') throw failure
    })
  },
}
