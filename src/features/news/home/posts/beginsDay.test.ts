import { beginsDay } from './beginsDay'

const at = (day: number, hour: number, minute: number) => ({
  priority: new Date(2026, 4, day, hour, minute).getTime() / 1000,
})

test.each([
  ['the first post', at(7, 12, 0), undefined, false],
  ['the same day', at(7, 0, 1), at(7, 23, 59), false],
  ['minutes before midnight', at(6, 23, 59), at(7, 0, 1), true],
  ['a post without a time', {}, at(7, 0, 1), false],
  ['the post after it', at(6, 12, 0), {}, false],
])('%s', (_what, post, before, begins) => expect(beginsDay(post, before)).toBe(begins))
