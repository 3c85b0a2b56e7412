import { swallowNextClick } from './swallowNextClick'

type Drag = {
  /** Whether the drag may begin here. */
  start: (event: Event) => boolean
  /** Answers whether the drag is taken: the page then neither scrolls nor presses anything. */
  move: (dx: number, dy: number) => boolean
  end: (dx: number, dy: number) => void
}

const pointOf = (event: MouseEvent | TouchEvent) =>
  'touches' in event ? (event.touches[0] ?? event.changedTouches[0])! : event

const taken = new WeakSet<Event>()

/** Whether a sideways drag is still free: what lies innermost takes it, and what is around that leaves it alone. */
export function takeSideways(event: Event) {
  if (taken.has(event)) return false
  taken.add(event)
  return true
}

/** Follows drags over an element, by the mouse and, with `byFinger`, by a finger. */
export function listenToDrags(node: HTMLElement, { start, move, end }: Drag, byFinger = false) {
  const stop = new AbortController()
  const follow = (names: [down: string, move: string, up: string]) => {
    const onDown = (event: MouseEvent | TouchEvent) => {
      if (!start(event)) return
      const { clientX, clientY } = pointOf(event)
      const over = new AbortController()
      let last = [0, 0] as [number, number]
      let isTaken = false
      const onMove = (next: MouseEvent | TouchEvent) => {
        const point = pointOf(next)
        last = [point.clientX - clientX, point.clientY - clientY]
        isTaken = move(...last)
        if (isTaken && next.cancelable) next.preventDefault()
      }
      const onUp = () => {
        over.abort()
        end(...last)
        if (isTaken) swallowNextClick(true)
      }
      const signal = AbortSignal.any([stop.signal, over.signal])
      addEventListener(names[1], onMove as EventListener, { signal, passive: false })
      addEventListener(names[2], onUp, { signal })
    }
    node.addEventListener(names[0], onDown as EventListener, { signal: stop.signal, passive: true })
  }
  follow(['mousedown', 'mousemove', 'mouseup'])
  if (byFinger) follow(['touchstart', 'touchmove', 'touchend'])
  return () => stop.abort()
}
