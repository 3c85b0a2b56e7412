import { eventStatus } from './eventStatus'

const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString()

test.each([
  [day(1), day(2), 'soon'],
  [day(-1), day(1), 'live'],
  [day(-2), day(-1), 'ended'],
  [day(-1), '', 'live'],
  ['', day(-1), 'ended'],
  ['soon', 'some day', undefined],
])('from %p to %p: %p', (start_at, end_at, status) => {
  expect(eventStatus({ start_at, end_at })).toBe(status)
})
