import type { outsideServices as native } from './services'

/** The browser build has none, whatever is set: what they would be told can be read in the trace. */
export const outsideServices: Partial<typeof native> = {}
