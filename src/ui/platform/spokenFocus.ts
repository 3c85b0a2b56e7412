import { AccessibilityInfo, type GestureResponderEvent, type HostInstance } from 'react-native'

let pressed: HostInstance | undefined

/** What opens by a press leads the screen reader back to what was pressed. */
export function notePress(event?: GestureResponderEvent) {
  pressed = event?.currentTarget
}

export const lastPressed = () => pressed

/** Leads Android's screen reader to a view, which it then reads out. */
export const moveSpokenFocus = (view?: HostInstance | null) => {
  // It always follows a finger, but not always the focus.
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'viewHoverEnter')
}
