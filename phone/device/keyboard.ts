import type { Clock } from './engine'
import type { Size } from './texts'
import type { View, Views } from './views'

const HEIGHT = 300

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
  views.obey((view, command) => {
    if (command === 'focus') later(() => focus(view))
    if (command === 'blur' && view.id === field?.id) later(() => focus())
  })
  return { focus }
}
