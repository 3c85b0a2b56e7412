import { Keyboard } from 'react-native'
import type { Unsubscribe } from './emitter'

export const keyboard = {
  height: () => Keyboard.metrics()?.height ?? 0,
  /** Tells the keyboard's height each time it has finished showing or hiding; 0 when hidden. */
  listen(fn: (height: number) => void): Unsubscribe {
    const shown = Keyboard.addListener('keyboardDidShow', event => fn(event.endCoordinates.height))
    const hidden = Keyboard.addListener('keyboardDidHide', () => fn(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  },
}
