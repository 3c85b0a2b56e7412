import { randomFillSync, randomUUID } from 'node:crypto'
import { readDeclared, type Kind } from './declared'
import type { Language, Native, Report } from './engine'
import { createNotifications } from './notifications'
import { photoClasses, photoPicker } from './photos'
import type { Service } from './service'

/** What an Expo module answers here; one that isn't named does nothing. */
const answers: Record<string, Native> = {
  ExpoApplication: {
    applicationId: 'com.quillorn.app',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
  },
  ExpoCrypto: {
    getRandomValues: randomFillSync,
    randomUUID,
  },
  ExpoDevice: { deviceType: 1, modelName: 'Phone', isDevice: true },
  ExpoLocalization: {
    getLocales: () => [{ languageCode: 'en', regionCode: 'US', languageTag: 'en-US' }],
  },
  ExpoNetwork: {
    getNetworkStateAsync: () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
  },
  ExpoNotificationChannelManager: { getNotificationChannelsAsync: () => [] },
  ExpoNotificationPermissionsModule: { getPermissionsAsync: () => ({ status: 'granted' }) },
  ExpoPushTokenManager: { getDevicePushTokenAsync: () => 'token' },
  ExpoSecureStore: { getValueWithKeySync: () => null },
  ExponentImagePicker: photoPicker,
  QorWidget: { getCountWidgets: () => 0 },
}

/** What an Expo module can send, as Expo's C++ has it. */
class EventEmitter {
  listeners = new Map<string, Set<(...values: unknown[]) => void>>()

  addListener(name: string, listener: (...values: unknown[]) => void) {
    const listeners = this.listeners.get(name) ?? new Set()
    this.listeners.set(name, listeners.add(listener))
    return { remove: () => this.removeListener(name, listener) }
  }
  removeListener(name: string, listener: (...values: unknown[]) => void) {
    this.listeners.get(name)?.delete(listener)
  }
  emit(name: string, ...values: unknown[]) {
    for (const listener of this.listeners.get(name) ?? []) listener(...values)
  }
}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}
class NativeModule extends EventEmitter {}

/** What Expo itself looks for in any module, which may have it or not. */
const expoLooksFor = /^(ViewPrototypes|startObserving|stopObserving)$/

/** Expo's modules and our own, each with just what its Kotlin declares. */
export function createExpo(
  { global, copy }: Language,
  service: Service,
  report: Report,
  isInFront: () => boolean,
) {
  const ours = readDeclared('modules')
  const declared = new Map([...readDeclared('node_modules'), ...ours])
  const classes: Native = {
    ...service.classesFor(SharedObject),
    ...photoClasses(SharedObject),
  }
  const tell = (name: string, event: string, value: object) =>
    modules[name]!.emit(event, copy(value))
  const notifications = createNotifications(tell, isInFront)
  const allAnswers: Record<string, Native> = { ...answers, ...notifications.answers }

  const memberOf = (kind: Kind, answer: unknown) => {
    if (kind === 'Class') return class extends SharedRef {}
    if (!kind.endsWith('Function')) return copy(answer)
    return (...values: unknown[]) => {
      const result = copy(typeof answer === 'function' ? answer(...values) : undefined)
      // A promise of the app's own world.
      return kind === 'AsyncFunction' ? global.Promise.resolve(result) : result
    }
  }

  const createModule = (name: string, members: Map<string, Kind>) => {
    const module: Native = new NativeModule()
    module.__expo_module_name__ = name
    for (const [member, kind] of members)
      if (kind !== 'Prop')
        module[member] = classes[member] ?? memberOf(kind, allAnswers[name]?.[member])
    // Packages also look for constants of other systems. Ours only ask for what has to be there.
    const mustHave = (member: string) =>
      (ours.has(name) && !expoLooksFor.test(member)) || member.endsWith('Async')
    return new Proxy(module, {
      get(_module, member) {
        if (typeof member === 'string' && !(member in module) && mustHave(member))
          report('asked for', `${name}.${member}, which its Kotlin doesn't declare`)
        return module[String(member)]
      },
    })
  }

  const modules = Object.fromEntries(
    [...declared].map(([name, members]) => [name, createModule(name, members)]),
  )
  return {
    notifications,
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    modules,
    uuidv4: randomUUID,
    // React Native hands a view only the properties that are named here.
    getViewConfig: (module: string) => {
      const members = [...(declared.get(module) ?? [])]
      const names = members.filter(([, kind]) => kind === 'Prop').map(([name]) => [name, true])
      return copy({ validAttributes: Object.fromEntries(names), directEventTypes: {} })
    },
  }
}
