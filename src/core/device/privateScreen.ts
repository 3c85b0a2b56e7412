import { requireOptionalNativeModule } from 'expo'

type PrivateScreenModule = { setPrivate(isPrivate: boolean): Promise<void> }

/** Keeps the app out of screenshots, recordings and the preview of recent apps. */
export function setPrivateScreen(isPrivate: boolean) {
  void requireOptionalNativeModule<PrivateScreenModule>('PrivateScreen')?.setPrivate(isPrivate)
}
