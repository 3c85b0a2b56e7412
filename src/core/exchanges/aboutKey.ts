import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import type { About } from '@/core/http/results'
import { getMessage } from '@/i18n/getMessage'
import { getExchange } from './exchanges'

type Key = { name?: string; exchange: string }

// Many keys have no name of their own.
const nameOf = ({ name, exchange }: Key) =>
  name || (getExchange(exchange)?.display_name ?? exchange)

/** What a change of a key is about, in the user's words. */
export const aboutKey = (key: Key): About => ({
  name: nameOf(key),
  place: getMessage('ApiList.ApiList.title'),
})

/** Says that a key is connected. Whoever is elsewhere by then hears which. */
export function tellOfNewKey(key: Key, isInView = false) {
  const text = getMessage('ApiList.ApiCheck.success.toast.title')
  tellOfSuccess(text, isInView ? undefined : nameOf(key))
}
