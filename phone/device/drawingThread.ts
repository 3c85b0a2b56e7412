import { createLanguage, type Clock, type Language, type Native } from './engine'
import { quiet } from './reactNative'
import type { Views } from './views'

// On a phone, animations and gestures run on the thread that draws, in a second world of the language. A value
// that goes over is packed, and each side unpacks a copy of its own; a function stays where it was made, unless
// it carries its source. Code that expects more breaks only there, so it has to be alike here.

type Side = 'app' | 'drawing'
type Parcel = {
  unpackFor: (side: Side) => unknown
  /** Of a packed list. */
  items?: Parcel[]
}

type Handle = (time: number, event: object) => void

/** What react-native-worklets and react-native-reanimated find natively, as their C++ has it. */
export function createDrawingThread(app: Language, views: Views, clock: Clock) {
  const drawing = createLanguage()
  const languages = { app, drawing }
  const newValue = {
    app: app.evaluate('({ object: () => ({}), list: () => [] })'),
    drawing: drawing.evaluate('({ object: () => ({}), list: () => [] })'),
  }
  const worldOf = (side: Side) => languages[side].global

  const packed = (value: unknown): Parcel => ({ unpackFor: () => value })

  // Each world holds an object of its own for a parcel.
  const parcels = new WeakMap<object, Parcel>()
  const hold = (side: Side, parcel: Parcel): object => {
    const held = newValue[side].object()
    parcels.set(held, parcel)
    return held
  }
  const parcelOf = (held: unknown) => {
    if (held === undefined) return packed(undefined)
    const parcel = parcels.get(Object(held))
    if (!parcel) throw new Error(`This went to the other thread without being packed: ${held}`)
    return parcel
  }

  const packedList = (list: unknown[]): Parcel => {
    const items = Array.from(list, parcelOf)
    return {
      items,
      unpackFor: side => {
        const copy = newValue[side].list()
        for (const item of items) copy.push(item.unpackFor(side))
        return copy
      },
    }
  }

  const packedObject = (value: Native, original: object = value): Parcel => {
    const entries = Object.entries(value).map(([key, part]) => [key, parcelOf(part)] as const)
    const view = [value, original].find(views.isHeld)
    return {
      unpackFor: side => {
        const copy = newValue[side].object()
        for (const [key, part] of entries) copy[key] = part.unpackFor(side)
        if (view) views.pass(view, copy)
        return copy
      },
    }
  }

  /** A function that carries its source: each side makes it anew. */
  const packedWorklet = (value: Native): Parcel => {
    const parts = packedObject(value)
    return { unpackFor: side => worldOf(side).__valueUnpacker(parts.unpackFor(side), 'Worklet') }
  }

  /** What each side makes for itself, once. */
  const packedInitializer = (value: Native): Parcel => {
    const parts = packedObject(value)
    const made: Partial<Record<Side, unknown>> = {}
    return {
      unpackFor: side =>
        (made[side] ??= worldOf(side).__valueUnpacker(parts.unpackFor(side), 'Handle')),
    }
  }

  /** Any other function: the other side can only hand it back. */
  const packedFunction = (home: Side, work: unknown, name?: string): Parcel => {
    const parcel: Parcel = {
      unpackFor: side => {
        if (side === home) return work
        const guard = worldOf(side).__remoteFunctionUnpacker(name)
        parcels.set(guard, parcel)
        return guard
      },
    }
    return parcel
  }

  /** A value that lives on the drawing thread, and that the app's side reads and sets from afar. */
  const packedShared = (first: Parcel, home: Parcel, guest: Parcel): Parcel => {
    let value: unknown
    const parcel: Parcel = {
      unpackFor: side =>
        side === 'drawing'
          ? (value ??= worldOf(side).__shareableHostUnpacker(
              first.unpackFor(side),
              home.unpackFor(side),
            ))
          : worldOf(side).__shareableGuestUnpacker(
              worldOf('drawing').__RUNTIME_KIND,
              hold(side, parcel),
              guest.unpackFor(side),
            ),
    }
    return parcel
  }

  /** What the drawing side wants to send back, where the library leaves the packing to native code. */
  const packAny = (value: unknown, original?: object): Parcel => {
    if (value === null || (typeof value !== 'object' && typeof value !== 'function'))
      return packed(value)
    if ('__workletHash' in value) return packedWorklet(value)
    if (typeof value === 'function')
      throw new Error(`A function of the drawing thread can't leave it: ${value}`)
    return Array.isArray(value) ? packedList(value) : packedObject(value, original)
  }

  const call = (held: unknown) => (parcelOf(held).unpackFor('drawing') as () => unknown)()
  const runLater = (work: () => unknown) =>
    clock.later(() => {
      clock.guard(work)()
      drawing.global.__callMicrotasks?.()
    })

  const workletsFor = (side: Side) => {
    const pack =
      <A extends unknown[]>(how: (...args: A) => Parcel) =>
      (...args: A) =>
        hold(side, how(...args))
    return {
      // Triples of a function's source, its place and its source map.
      loadUnpackers: (...codes: string[]) =>
        codes
          .filter((_code, index) => index % 3 === 0)
          .forEach(code => drawing.evaluate(`(${code}\n)`).call({ __closure: {} })),
      createSerializableString: pack(packed),
      createSerializableNumber: pack(packed),
      createSerializableBoolean: pack(packed),
      createSerializableBigInt: pack(packed),
      createSerializableUndefined: pack(() => packed(undefined)),
      createSerializableNull: pack(() => packed(null)),
      createSerializableHostObject: pack(packed),
      createSerializableRegExp: pack((source: string, flags: string) => ({
        unpackFor: to => new (worldOf(to).RegExp)(source, flags),
      })),
      createSerializableSet: pack((values: unknown[]) => {
        const list = packedList(values)
        return { unpackFor: to => new (worldOf(to).Set)(list.unpackFor(to)) }
      }),
      createSerializableArray: pack(packedList),
      createSerializableObject: pack((value: Native, _keeps: boolean, original?: object) =>
        packedObject(value, original),
      ),
      createSerializableWorklet: pack(packedWorklet),
      createSerializableInitializer: pack(packedInitializer),
      createSerializableNonWorkletFunction: pack((work: unknown, name?: string) =>
        packedFunction(side, work, name),
      ),
      createSerializableLEGACY: pack(packAny),
      createShareable: pack(
        (_home: number, first: object, _atOnce: boolean, home: object, guest: object) =>
          packedShared(parcelOf(first), parcelOf(home), parcelOf(guest)),
      ),
      scheduleOnUI: (jobs: object) =>
        runLater(() => {
          for (const job of parcelOf(jobs).items ?? [])
            clock.guard(() => (job.unpackFor('drawing') as () => unknown)())()
        }),
      scheduleOnRuntimeWithId: (_id: number, worklet: object) => runLater(() => call(worklet)),
      runOnUISync: (worklet: object) => parcelOf(call(worklet)).unpackFor(side),
      runOnRuntimeSyncWithId: (_id: number, worklet: object) =>
        parcelOf(call(worklet)).unpackFor(side),
      scheduleOnRN: (work: object, args?: object) => {
        const [target, values] = [parcelOf(work), args && parcelOf(args)]
        clock.later(() =>
          (target.unpackFor('app') as (...args: unknown[]) => unknown)(
            ...((values?.unpackFor('app') as unknown[]) ?? []),
          ),
        )
      },
      setDynamicFeatureFlag: () => {},
      getUIRuntimeHolder: () => newValue[side].object(),
      getUISchedulerHolder: () => newValue[side].object(),
    }
  }

  const worklets = workletsFor('drawing')
  Object.assign(drawing.global, {
    global: drawing.global,
    __DEV__: false,
    _WORKLET: true,
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    __workletsModuleProxy: worklets,
    ...Object.fromEntries(
      Object.entries(worklets)
        .filter(([name]) => name.startsWith('createSerializable'))
        .map(([name, create]) => [`_${name}`, create]),
    ),
    _toString: String,
    performance: { now: () => performance.now() },
    __nativeRequestAnimationFrame: (draw: (time: number) => void) =>
      clock.later(() => draw(performance.now()), 16),
    _scheduleTimeoutCallback: (delay: number, id: number) =>
      clock.later(() => drawing.global.__runTimeoutCallback(id), delay),
    _getAnimationTimestamp: () => performance.now(),
    _updateProps: () => {},
    _maybeFlushUIUpdatesQueue: () => {},
    _dispatchCommand: () => {},
    _setGestureState: () => {},
  })

  // Worklets that follow a view, each by the name of an event: "onScroll".
  let lastHandler = 0
  const handlers = new Map<number, { handle: Handle; name: string; view: number }>()
  views.follow((view, name, event) => {
    for (const handler of handlers.values())
      if (handler.view === view && handler.name === name)
        runLater(() =>
          handler.handle(performance.now(), drawing.copy({ ...event, eventName: name })),
        )
  })

  return {
    WorkletsModule: {
      installTurboModule: () => void (app.global.__workletsModuleProxy = workletsFor('app')),
      start: () => {},
    },
    ReanimatedModule: {
      installTurboModule: () => {
        app.global._REANIMATED_IS_REDUCED_MOTION = false
        app.global.__reanimatedModuleProxy = quiet({
          registerEventHandler(worklet: object, name: string, view: number) {
            const handle = parcelOf(worklet).unpackFor('drawing') as Handle
            handlers.set((lastHandler += 1), { handle, name, view })
            return lastHandler
          },
          unregisterEventHandler: (id: number) => void handlers.delete(id),
          subscribeForKeyboardEvents: () => 1,
          getSettledUpdates: () => newValue.app.list(),
        })
        // Without it the library takes the phone for one that is just ending, and moves nothing.
        return true
      },
    },
  }
}
