import { isValidRouteName } from '@/app/routes'
import type { LanguageCode } from '@/i18n/languages'
import type { FloatingMessage } from '../api/messages'

/** One that was shown, for as long as it runs. */
export type ShownMessage = Pick<FloatingMessage, 'id' | 'end_at'>

export const isForScreen = ({ action_url }: FloatingMessage) => isValidRouteName(action_url?.app)

/** The one message that waits for its screen: while it does, no other is shown. */
export const chooseMessage = (
  messages: readonly FloatingMessage[],
  shown: readonly ShownMessage[],
  language: LanguageCode,
) =>
  messages
    .filter(
      message =>
        isForScreen(message) &&
        message.language === language &&
        message.text?.[language] &&
        !shown.some(({ id }) => id === message.id),
    )
    // The service's order stays among equals.
    .sort((a, b) => b.priority - a.priority)[0]

/** Who is over needs no note any more. */
export const withShown = (
  shown: readonly ShownMessage[],
  { id, end_at }: ShownMessage,
  now: number,
) => [
  ...shown.filter(entry => entry.id !== id && Number(entry.end_at) * 1000 > now),
  { id, end_at },
]
