import type { touchEnd as native } from './touchEnd'

/** A mouse counts as a finger. */
export const touchEnd: typeof native = onEnd => ({ onPointerUp: onEnd })
