/*
 * Shows notifications as a stack in the corner of the page, newest on top. `shown` maps each id to
 * its list item, so that showing an id again replaces its banner and `remove` can find it. The
 * list and its style sheet are made at the first banner and then kept. A banner shrinks after six
 * seconds but stays until it is removed: pressing its text runs `press` alone, while the cross
 * removes it and then runs `dismiss`.
 */
import { SECOND } from '@/core/config/time'
import { getMessage } from '@/i18n/getMessage'

export type Banner = {
  id: string
  title: string
  body?: string
  press: () => void
  dismiss?: () => void
}

const SHRINKS_AFTER = 6 * SECOND

/**
 * A small banner moves right by its own width and 4px, into the list's padding of 12px, so a tab
 * 8px wide stays in view. Hovering or focusing it brings back the whole.
 */
const style = `
  .quillorn-banners { position: fixed; top: 0; right: 0; z-index: 2147483647; width: min(340px, 92vw);
    display: grid; gap: 8px; margin: 0; padding: 12px; overflow-x: clip; pointer-events: none;
    list-style: none; font: 14px/1.4 system-ui, sans-serif; color-scheme: light dark; }
  .quillorn-banners li { display: flex; border-radius: 12px; pointer-events: auto;
    color: light-dark(#1c1c1d, #f5f5f5); background: light-dark(#fff, #2c2c2e);
    box-shadow: 0 2px 12px rgb(0 0 0 / 25%); transition: transform 0.25s; }
  .quillorn-banners li.small:not(:hover, :focus-within) { height: 14px; overflow: hidden;
    color: transparent; background: #0aaf82; transform: translateX(calc(100% + 4px)); }
  .quillorn-banners button { all: unset; cursor: pointer; padding: 12px; border-radius: 12px; }
  .quillorn-banners button:first-child { flex: 1; min-width: 0; overflow-wrap: anywhere; }
  .quillorn-banners button:last-child { padding-inline: 14px; font-size: 20px; opacity: 0.6; }
  .quillorn-banners button:focus-visible { outline: 2px solid #0aaf82; outline-offset: -2px; }
  .quillorn-banners strong { display: block; margin-bottom: 2px; }
`
const shown = new Map<string, HTMLElement>()
let list: HTMLElement | undefined

function createList() {
  const sheet = document.createElement('style')
  sheet.textContent = style
  const created = document.createElement('ul')
  created.className = 'quillorn-banners'
  created.ariaLabel = getMessage('Notification.NotificationList.title')
  document.head.append(sheet)
  document.body.append(created)
  return created
}

function createButton(press: () => void, ...content: (Node | string)[]) {
  const button = document.createElement('button')
  button.type = 'button'
  button.append(...content)
  button.onclick = press
  return button
}

/** Notifications on display in the page, since a browser has no notification drawer of its own. */
export const banners = {
  show({ id, title, body = '', press, dismiss }: Banner) {
    banners.remove(id)
    const heading = document.createElement('strong')
    heading.textContent = title
    const close = createButton(() => {
      banners.remove(id)
      dismiss?.()
    }, '×')
    close.ariaLabel = getMessage('SettingsAccount.LanguageModal.appbar.close')
    const item = document.createElement('li')
    item.append(createButton(press, heading, body), close)
    shown.set(id, item)
    list ??= createList()
    list.prepend(item)
    // The timer holds the item, not the id, so one left over from a replaced banner can't shrink
    // its successor.
    setTimeout(() => item.classList.add('small'), SHRINKS_AFTER)
  },
  remove(id: string) {
    shown.get(id)?.remove()
    shown.delete(id)
  },
  ids: () => [...shown.keys()],
}
