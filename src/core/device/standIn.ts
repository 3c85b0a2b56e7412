import { createEmitter } from './emitter'
import type { PermissionStatus } from './notificationPermission'

type Values = {
  rotationSetting: number
  unreadCount: number
  widgetCount: number
  pinsWidget: boolean
  hasStore: boolean
  notificationPermission: PermissionStatus
}

const values: Values = {
  rotationSetting: 0,
  unreadCount: 0,
  // With one there, nobody is offered another.
  widgetCount: 1,
  pinsWidget: false,
  hasStore: false,
  notificationPermission: 'denied',
}
const changes = createEmitter<Partial<Values>>()

/** What neither a browser nor an outside service can tell yet. Tests say what it is. */
export const standIn = {
  get: <Name extends keyof Values>(name: Name) => values[name],
  set(changed: Partial<Values>) {
    Object.assign(values, changed)
    changes.emit(changed)
  },
  listen: <Name extends keyof Values>(name: Name, fn: (value: Values[Name]) => void) =>
    changes.listen(changed => {
      if (name in changed) fn(values[name])
    }),
}
