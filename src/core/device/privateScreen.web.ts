import type { guardTouches as nativeGuard, setPrivateScreen as native } from './privateScreen'
import { trace } from './trace'

// A page can't keep itself out of pictures.
export const setPrivateScreen: typeof native = isPrivate =>
  trace.add('privateScreen', 'set', isPrivate)

// Nor does it learn of what lies above it.
export const guardTouches: typeof nativeGuard = () => () => {}
