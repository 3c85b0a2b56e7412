import { getMessage } from '@/i18n/getMessage'

const notes = {
  binance: 'Copybot.Copybot.warning.binance',
  bitmex: 'Copybot.Copybot.warning.bitmex',
  bithumb: 'Copybot.Copybot.warning.bithumb',
} as const

/** Which markets of an exchange can be copied, where that aren't all. */
export const marketNoteOf = (exchange = '') =>
  exchange in notes ? getMessage(notes[exchange as keyof typeof notes]) : undefined
