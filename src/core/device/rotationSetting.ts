/*
 * Reads and follows a system setting through an optional native module, looked up anew at each
 * call. Where the module is missing, `get` gives 0 and `listen` subscribes to nothing, but the
 * function it returns can still be called.
 */
import { requireOptionalNativeModule, type NativeModule } from 'expo'
import type { Unsubscribe } from './emitter'

declare class RotationSettingModule extends NativeModule<{
  onRotationSettingChange: (event: { rotationSetting: number }) => void
}> {
  getRotationSetting(): Promise<number>
}

const nativeModule = () => requireOptionalNativeModule<RotationSettingModule>('RotationSetting')

/** The system's auto-rotate switch: 1 when it is on, 0 when it is off. */
export const rotationSetting = {
  get: async (): Promise<number> => (await nativeModule()?.getRotationSetting()) ?? 0,
  listen(fn: (setting: number) => void): Unsubscribe {
    const subscription = nativeModule()?.addListener('onRotationSettingChange', event =>
      fn(event.rotationSetting),
    )
    return () => subscription?.remove()
  },
}
