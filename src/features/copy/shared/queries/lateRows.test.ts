import { HOUR } from '@/core/config/time'
import { LAG, noteLateRow, takeRows } from './lateRows'

test('what an answer has told of a row holds until its list shows it, or for five minutes by any clock', () => {
  jest.useFakeTimers()
  const [list, other] = [
    ['bots', 'ann'],
    ['bots', 'ben'],
  ] as const
  const old = [{ id: 'a', status: 'running' }, { id: 'b' }]
  const now = [{ id: 'a', status: 'paused' }]
  noteLateRow(list, 'a', { status: 'paused' })
  noteLateRow(list, 'b')
  expect(takeRows(list, old)).toEqual(now)
  expect(takeRows(other, old)).toEqual(old)

  expect(takeRows(list, now)).toEqual(now)
  expect(takeRows(list, old)).toEqual(old)

  noteLateRow(list, 'b')
  jest.setSystemTime(Date.now() - HOUR)
  jest.advanceTimersByTime(LAG)
  expect(takeRows(list, old)).toEqual(old)
  jest.useRealTimers()
})
