import type { FloatingMessage } from '../api/messages'
import { chooseMessage, withShown } from './chooseMessage'

const message = (id: string, more: Partial<FloatingMessage> = {}): FloatingMessage => ({
  id,
  priority: 1,
  language: 'en',
  action_url: { app: 'Timeline' },
  text: { en: id },
  end_at: 2000,
  ...more,
})

test.each([
  ['the first of equals', [message('a'), message('b')], 'a'],
  ['the highest', [message('a'), message('b', { priority: 5 })], 'b'],
  ['none in another language', [message('a', { language: 'ko' })], undefined],
  [
    'none for a screen that nobody knows',
    [message('a', { action_url: { app: 'Moon' } })],
    undefined,
  ],
  ['none that was shown', [message('shown', { priority: 9 }), message('a')], 'a'],
])('%s is chosen', (_which, messages, expected) =>
  expect(chooseMessage(messages, [{ id: 'shown', end_at: 1 }], 'en')?.id).toBe(expected),
)

test('a message is noted once, and forgotten when its time is over', () => {
  const shown = [
    { id: 'over', end_at: '10' },
    { id: 'runs', end_at: 2000 },
  ]
  expect(withShown(shown, message('new'), 10_000)).toEqual([shown[1], { id: 'new', end_at: 2000 }])
  expect(withShown(shown, message('runs'), 10_000)).toEqual([shown[1]])
})
