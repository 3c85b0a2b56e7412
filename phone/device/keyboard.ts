import type { Clock } from './engine'
import { createFields, type Written } from './fields'
import type { Size } from './texts'
import type { View, Views } from './views'

const HEIGHT = 300

/** In milliseconds. What the app writes takes as long to its field, so that the next key comes first. */
const TYPING_PACE = 40

/** The phone's keyboard, which is up while a field has the focus. */
export function createKeyboard(
  views: Views,
  screen: Size,
  { later }: Clock,
  tell: (name: string, event: object) => void,
) {
  let field: View | undefined

  /** Gives a field the focus, or none. */
  const focus = (next?: View) => {
    if (next?.id === field?.id) return
    const isUp = field !== undefined
    if (field) views.send(field, 'topBlur')
    field = next
    if (field) views.send(field, 'topFocus')
    if (isUp === (field !== undefined)) return
    const height = isUp ? 0 : HEIGHT
    tell(isUp ? 'keyboardDidHide' : 'keyboardDidShow', {
      duration: 0,
      easing: 'keyboard',
      endCoordinates: {
        screenX: 0,
        screenY: screen.height - height,
        width: screen.width,
        height,
      },
    })
  }
  const { textIn, selectAll, press, write } = createFields(views)
  views.obey((view, command, orders) => {
    if (command === 'focus') later(() => focus(view))
    if (command === 'blur' && view.id === field?.id) later(() => focus())
    if (command === 'setTextAndSelection') later(() => write(view, orders as Written), TYPING_PACE)
  })

  /** In steps, so that whatever the app has begun comes first, also on a slow machine. */
  const pause = (steps: number, work: () => void): unknown =>
    later(() => (steps > 1 ? pause(steps - 1, work) : work()), TYPING_PACE)

  let isTyping = false
  const typeOn = (view: View, [key, ...rest]: string[]) => {
    isTyping = key !== undefined
    if (key === undefined) return
    press(view, key)
    // Nobody moves the caret before the field has come to rest.
    pause(rest[0] === '←' ? 6 : 1, () => typeOn(view, rest))
  }
  return {
    focus,
    textIn,
    isTyping: () => isTyping,
    /** Types in place of all that stands in a field. */
    type(view: View, keys: string) {
      focus(view)
      selectAll(view)
      typeOn(view, [...keys])
    },
  }
}
