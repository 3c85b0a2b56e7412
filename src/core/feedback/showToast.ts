import { atom } from 'jotai'
import { AccessibilityInfo } from 'react-native'
import { SECOND } from '@/core/config/time'
import { cellStore } from '@/core/state/cells'

export type ToastOptions = {
  type?: 'default'
  /** A toast that is shown again under its id changes in place; any other takes the place of the last. */
  id?: string
  contentType?: 'default' | 'floating' | 'point'
  /** May hold markup in the default look. */
  text?: string
  iconType?: 'info' | 'success' | 'error' | 'copy' | 'notice'
  buttonText?: string
  onPress?: () => void
  /** Runs once the toast has stopped being visible, whatever the reason. */
  onDismiss?: () => void
  point?: number
  emoji?: string
  position?: 'bottom' | 'top'
  visibilityTime?: number
  autoHide?: boolean
  topOffset?: number
  bottomOffset?: number
}

export type Toast = { key: number; host?: symbol; isVisible: boolean; options: ToastOptions }

/** How long a toast may take to leave the screen. */
const LEAVING_TIME = 250

/** The one toast on display. */
export const currentToast = atom<Toast | undefined>(undefined)

/** Of the bar at the lower edge of the screen in front, 0 without one: toasts stand above it. */
export const lowerBarHeight = atom(0)

const hosts: symbol[] = []
let count = 0
let hiding: ReturnType<typeof setTimeout> | undefined

/** A window above the others brings a host of its own, which has all toasts while it is there. */
export function registerToastHost(host: symbol) {
  hosts.push(host)
  return () => {
    hosts.splice(hosts.indexOf(host), 1)
    cellStore.set(currentToast, toast => (toast?.host === host ? undefined : toast))
  }
}

/** Shows a short message, at the bottom for three seconds unless told otherwise. */
export function showToast(options: ToastOptions) {
  const { autoHide = true, visibilityTime = 3 * SECOND, id } = options
  const shown = cellStore.get(currentToast)
  const isUpdate = id !== undefined && shown?.isVisible && shown.options.id === id
  const key = isUpdate ? shown.key : (count += 1)
  cellStore.set(currentToast, { key, host: hosts.at(-1), isVisible: true, options })
  clearTimeout(hiding)
  if (autoHide) void hideLater(key, options, visibilityTime)
}

/** For what is on its way: the text stays until the returned function is called, or another toast comes. */
export function showLastingToast(text: string) {
  showToast({ text, autoHide: false })
  const key = count
  return () => hideToast(key)
}

/** Some need more time to read or to press, and have set it on their phone; a browser doesn't know. */
async function hideLater(key: number, options: ToastOptions, least: number) {
  const time = (await AccessibilityInfo.getRecommendedTimeoutMillis?.(least)) || least
  const isLatest = cellStore.get(currentToast)?.options === options
  if (isLatest) hiding = setTimeout(() => hideToast(key), time)
}

/** Lets a toast leave; one that another has replaced is gone already. */
export function hideToast(key: number) {
  const change = (next: (toast: Toast) => Toast | undefined) =>
    cellStore.set(currentToast, toast => (toast?.key === key ? next(toast) : toast))
  change(toast => ({ ...toast, isVisible: false }))
  setTimeout(() => change(() => undefined), LEAVING_TIME)
}
