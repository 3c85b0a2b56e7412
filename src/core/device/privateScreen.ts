import { requireOptionalNativeModule, type NativeModule } from 'expo'
import type { Unsubscribe } from './emitter'

declare class PrivateScreenModule extends NativeModule<{ onDroppedTouch: () => void }> {
  setPrivate(isPrivate: boolean): Promise<void>
  setGuarded(isGuarded: boolean): Promise<void>
}

const nativeModule = () => requireOptionalNativeModule<PrivateScreenModule>('PrivateScreen')

/** Keeps the app out of screenshots, recordings and the preview of recent apps. */
export function setPrivateScreen(isPrivate: boolean) {
  void nativeModule()?.setPrivate(isPrivate)
}

/**
 * Takes no touch that has gone through another app's window, which could show something else than what is
 * pressed. `onDroppedTouch` runs for each.
 */
export function guardTouches(onDroppedTouch: () => void): Unsubscribe {
  const subscription = nativeModule()?.addListener('onDroppedTouch', onDroppedTouch)
  void nativeModule()?.setGuarded(true)
  return () => {
    subscription?.remove()
    void nativeModule()?.setGuarded(false)
  }
}
