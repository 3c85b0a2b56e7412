import { environment } from '@/core/config/environment'
import { backButton } from './backButton'
import type { SocialGrant } from './outside/signIn'
import type { socialSignIn as native } from './socialSignIn'
import { trace } from './trace'

type Outcome = { outcome: 'allowed' | 'cancelled' | 'failed'; token?: string }

const service = new URL(environment.apiUrl).origin
let isOpen = false

/** Asks in a provider's window. Like the providers' own, it refuses to open while one is there. */
async function ask(network: string) {
  if (isOpen) throw new Error('A sign-in is under way')
  isOpen = true
  try {
    return await showWindow(network)
  } finally {
    isOpen = false
  }
}

/** Shows a provider's window over the page. The stand-in of the service has one for each. */
async function showWindow(network: string) {
  const page = `${service}/authorize/${network}?app=${encodeURIComponent(location.origin)}`
  // A frame doesn't tell that its page can't be reached.
  await fetch(page)
  const frame = document.createElement('iframe')
  frame.src = page
  frame.title = network
  frame.style.cssText =
    'position:fixed;inset:0;width:100%;height:100%;border:0;color-scheme:normal;z-index:10000'
  document.body.append(frame)
  frame.focus()

  return new Promise<Outcome>(resolve => {
    const finish = (outcome: Outcome) => {
      window.removeEventListener('message', listen)
      stopBack()
      frame.remove()
      resolve(outcome)
    }
    const listen = ({ source, origin, data }: MessageEvent<Outcome>) => {
      if (source === frame.contentWindow && origin === service) finish(data)
    }
    const stopBack = backButton.listen(() => {
      finish({ outcome: 'cancelled' })
      return true
    })
    window.addEventListener('message', listen)
  })
}

const provider = (network: keyof typeof native, whenCancelled?: SocialGrant) => ({
  endSession: async () => trace.add('socialSignIn', 'endSession', network),
  async signIn() {
    const { outcome, token } = await ask(network)
    if (outcome === 'failed') throw new Error('The provider failed')
    return outcome === 'cancelled' ? whenCancelled : { token }
  },
})

export const socialSignIn: typeof native = {
  gmail: provider('gmail'),
  apple: provider('apple'),
  kakaotalk: provider('kakaotalk'),
  // It only tells that there is no token.
  facebook: provider('facebook', {}),
}
