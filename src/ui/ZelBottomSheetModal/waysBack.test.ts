import { createWaysBack } from './waysBack'

const place = () => ({ isConnected: true })
const take = (...gone: { isConnected: boolean }[]) => gone.forEach(one => (one.isConnected = false))

test('who leaves a sheet goes on at what has opened it, or else at what is left of the way there', () => {
  const ways = createWaysBack()
  const [button, menu, entry, form] = [place(), place(), place(), place()]
  const open = () => {
    ways.note(menu, button)
    ways.note(form, entry)
  }
  open()
  take(form)
  expect(ways.from(form)).toBe(entry)
  take(menu, entry)
  expect(ways.from(menu)).toBe(button)

  // The menu closes while the form is open.
  open()
  expect(ways.from(menu)).toBeUndefined()
  expect(ways.from(form)).toBe(button)

  // The form has taken the place of what had opened it.
  menu.isConnected = true
  open()
  expect(ways.from(form)).toBe(menu)
})
