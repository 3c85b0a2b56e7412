import type * as native from './spokenFocus'

/** A browser's screen reader follows the keyboard's focus. */
export const moveSpokenFocus: typeof native.moveSpokenFocus = () => {}
