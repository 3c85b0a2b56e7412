import type { About } from '@/core/http/results'
import { getMessage } from '@/i18n/getMessage'

/** How a copy or a leader is called in what is told of them. */
export const aboutCopy = (name?: string): About => ({
  name,
  place: getMessage('navigation.Main.copyTrading'),
})
