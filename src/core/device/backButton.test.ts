/** @jest-environment jsdom */
import { backButton } from './backButton.web'

/**
 * The web version takes Escape for the back button and listens on the window, where this event is
 * sent.
 */
const pressEscape = () => dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }))

test('the newest listener is asked first, and the first that takes the press ends it', () => {
  const asked: string[] = []
  const listen = (name: string, takes: boolean) =>
    backButton.listen(() => {
      asked.push(name)
      return takes
    })
  listen('navigator', true)
  const closeSheet = listen('sheet', true)
  listen('tooltip', false)

  pressEscape()
  // The splice also empties the list, so the second press is judged alone.
  expect(asked.splice(0)).toEqual(['tooltip', 'sheet'])

  closeSheet()
  pressEscape()
  expect(asked).toEqual(['tooltip', 'navigator'])
})
