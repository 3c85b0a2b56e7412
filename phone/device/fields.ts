import type { View, Views } from './views'

type Held = {
  text: string
  start: number
  end: number
  /** Goes up with each change by the user, twice as on Android. */
  count: number
}

/** What the app orders: the last count that it has heard of, a text or none, and what to select. */
export type Written = [count: number, text: string | null | undefined, start: number, end: number]

/** What stands in the phone's text fields, which are ahead of what the app knows of them. */
export function createFields(views: Views) {
  const texts = new Map<number, Held>()
  const heldBy = ({ id, props }: View) => {
    const text = String(props.text ?? '')
    const held = texts.get(id) ?? { text, start: text.length, end: text.length, count: 0 }
    texts.set(id, held)
    return held
  }

  const select = (view: View, start: number, end = start) => {
    const held = heldBy(view)
    if (held.start === start && held.end === end) return
    Object.assign(held, { start, end })
    views.send(view, 'topSelectionChange', { selection: { start, end } })
  }

  return {
    textIn: (view: View) => heldBy(view).text,
    selectAll: (view: View) => select(view, 0, heldBy(view).text.length),

    press(view: View, key: string) {
      const held = heldBy(view)
      if (key === '←') return select(view, held.start - 1)
      const isDeletion = key === '⌫'
      const start = isDeletion && held.start === held.end ? Math.max(0, held.start - 1) : held.start
      const { end } = held
      const added = isDeletion ? '' : key
      const text = held.text.slice(0, start) + added + held.text.slice(end)
      if (text === held.text || text.length > (view.props.maxLength ?? Infinity)) return
      // The caret goes behind what is selected before the key takes its place.
      if (!isDeletion) select(view, end)
      held.text = text
      held.count += 2
      views.send(view, 'topChange', { text, eventCount: held.count })
      select(view, start + added.length)
    },

    /** A text that the app wrote before it knew of the last key is dropped. */
    write(view: View, [count, text, start, end]: Written) {
      const held = heldBy(view)
      if (count < held.count) return
      const fromEnd = held.text.length - held.end
      if (typeof text === 'string') held.text = text
      const place = (at: number) => Math.min(Math.max(0, at), held.text.length)
      // Without an order the caret stays as far from the end as it was.
      if (start < 0) select(view, place(held.text.length - fromEnd))
      else select(view, place(start), place(end))
    },
  }
}
