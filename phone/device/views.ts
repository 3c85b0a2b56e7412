import type { Clock, Language, Native } from './engine'

export type View = {
  id: number
  /** The native component: "RCTView", "RNSScreen". */
  name: string
  props: Native
  children: View[]
  /** By which React finds its element again. */
  handle: unknown
}

type Listener = (view: number, name: string, event: object) => void

/** In density-independent pixels. */
export type Way = { x: number; y: number }

export const screenSize = { width: 412, height: 915 }

/** `DOCUMENT_POSITION_CONTAINED_BY` */
const containedBy = 16

const isText = ({ name }: View) => name === 'RCTRawText'

/** All that a view and those in it say. */
export const textOf = (view: View): string =>
  isText(view) ? String(view.props.text) : view.children.map(textOf).join('')

/** A view and all in it, in the order in which they are drawn. */
export const allOf = (view: View): View[] => [view, ...view.children.flatMap(allOf)]

/** Nobody lays out here: as wide as the screen, and as high as its own style says or its texts need. */
function sizeOf({ props, ...view }: View) {
  const fills = props.flex || props.position === 'absolute'
  const texts = allOf({ props, ...view }).filter(isText).length
  const height = props.height > 0 ? props.height : fills ? 800 : 30 * texts
  return { width: screenSize.width, height: Math.min(800, Math.max(24, height)) }
}

const withoutEmpty = (props: Native | null) =>
  Object.fromEntries(Object.entries(props ?? {}).filter(([, value]) => value != null))

/** Where React puts its views: a tree of which each change makes a new one, as React Native's Fabric has it. */
export function createViews({ evaluate, copy }: Language, { guard, later }: Clock) {
  // React holds an object of its own world for each view.
  const views = new WeakMap<object, View>()
  const newObject: () => object = evaluate('() => ({})')
  const hold = (view: View) => {
    const held = newObject()
    views.set(held, view)
    return held
  }
  const viewOf = (held: object) => {
    const view = views.get(held)
    if (!view) throw new Error('The app asked for the place of something that is no view.')
    return view
  }

  const roots = new Map<number, View[]>()
  const all = () => [...roots.values()].flat().flatMap(allOf)
  let lastDrawn = 0
  let underReader: View | undefined
  const measured = new Set<number>()
  let dispatch: (handle: unknown, type: string, event: object) => void

  let obey: (view: View, command: string) => void = () => {}

  // The thread that draws hears of each event before the app does.
  let tellFollower: Listener = () => {}

  const send = (view: View, type: string, event: object = {}) => {
    tellFollower(view.id, type.replace(/^top/, 'on'), event)
    guard(dispatch)(view.handle, type, copy({ target: view.id, ...event }))
  }

  /** Puts a finger on a view, and lifts it. */
  const tap = (view: View) => {
    const touch = (time: number) => ({
      identifier: 0,
      target: view.id,
      timestamp: time,
      force: 1,
      pageX: 1,
      pageY: 1,
      locationX: 1,
      locationY: 1,
    })
    const [down, up] = [touch(performance.now()), touch(performance.now() + 50)]
    send(view, 'topTouchStart', {
      ...down,
      touches: [down],
      changedTouches: [down],
      targetTouches: [down],
    })
    send(view, 'topTouchEnd', { ...up, touches: [], changedTouches: [up], targetTouches: [] })
  }

  /** Draws a list or a page to a place, lets go, and it comes to rest there. */
  const scroll = (view: View, { x, y }: Way) => {
    const { width, height } = sizeOf(view)
    const isHorizontal = view.name.includes('Horizontal')
    const event = {
      contentOffset: isHorizontal ? { x, y: 0 } : { x: 0, y },
      contentSize: isHorizontal ? { width: 10 * width, height } : { width, height: 10 * height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      layoutMeasurement: { width, height },
      velocity: { x: 0, y: 0 },
    }
    for (const type of ['ScrollBeginDrag', 'Scroll', 'ScrollEndDrag', 'MomentumScrollEnd'])
      send(view, `top${type}`, event)
  }

  /** Tells each view that asks for its size, once. */
  const tellSizes = () => {
    for (const view of all()) {
      if (!view.props.onLayout || measured.has(view.id)) continue
      measured.add(view.id)
      send(view, 'topLayout', { layout: { x: 0, y: 0, ...sizeOf(view) } })
    }
  }

  const placeOf = (held: object) => {
    const { width, height } = sizeOf(viewOf(held))
    return [0, 0, width, height] as const
  }
  type Measured = (...place: number[]) => void
  /** The view as it was last drawn, if it is still there. */
  const now = (held: object) => all().find(({ id }) => id === viewOf(held).id)

  const manager = {
    createNode: (id: number, name: string, _root: number, props: Native, handle: unknown) =>
      hold({ id, name, props: withoutEmpty(props), children: [], handle }),
    cloneNodeWithNewChildren: (held: object) => hold({ ...viewOf(held), children: [] }),
    cloneNodeWithNewProps: (held: object, props: Native) => {
      const view = viewOf(held)
      return hold({ ...view, props: withoutEmpty({ ...view.props, ...props }) })
    },
    cloneNodeWithNewChildrenAndProps: (held: object, props: Native) => {
      const view = viewOf(held)
      return hold({ ...view, children: [], props: withoutEmpty({ ...view.props, ...props }) })
    },
    appendChild: (parent: object, child: object) => {
      viewOf(parent).children.push(viewOf(child))
      return parent
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: object) => void set.push(viewOf(child)),
    completeRoot: (root: number, set: View[]) => {
      roots.set(root, set)
      lastDrawn = performance.now()
      later(tellSizes)
    },
    registerEventHandler: (listener: typeof dispatch) => void (dispatch = listener),
    dispatchCommand: (held: object, command: string) => obey(viewOf(held), command),
    sendAccessibilityEvent: (held: object, type: string) => {
      if (type === 'viewHoverEnter') underReader = viewOf(held)
    },
    setIsJSResponder: () => {},
    setNativeProps: () => {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  }

  /** Where things are, for those who ask an element. */
  const places = {
    linkRootNode: () => newObject(),
    measure: (held: object, tell: Measured) => tell(...placeOf(held), 0, 0),
    measureInWindow: (held: object, tell: Measured) => tell(...placeOf(held)),
    measureLayout: (held: object, _from: object, _fail: () => void, tell: Measured) =>
      tell(...placeOf(held)),
    getBoundingClientRect: placeOf,
    isConnected: (held: object) => now(held) !== undefined,
    /** As far as `contains` asks for it. */
    compareDocumentPosition: (held: object, other: object) => {
      const view = now(held)
      return view && allOf(view).some(({ id }) => id === viewOf(other).id) ? containedBy : 0
    },
  }

  return {
    manager,
    places,
    all,
    /** What the app has last led the screen reader to. */
    underReader: () => underReader,
    /** What the app orders a view to do: "focus". */
    obey: (listener: typeof obey) => void (obey = listener),
    follow: (listener: Listener) => void (tellFollower = listener),
    /** Tells of something that only the thread that draws hears of. */
    tellFollower: (...news: Parameters<Listener>) => tellFollower(...news),
    /** Since when nothing new is drawn, in milliseconds. */
    quietFor: () => performance.now() - lastDrawn,
    /** What a library holds of a view, to hand it to the thread that draws. */
    isHeld: (value: object) => views.has(value),
    pass: (from: object, to: object) => void views.set(to, viewOf(from)),
    send,
    tap,
    scroll,
  }
}

export type Views = ReturnType<typeof createViews>
