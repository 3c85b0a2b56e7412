import { formatMessage } from './formatMessage'

const offset =
  'You are{hours, plural, =0{} =1{ 1 hour} other{ # hours}}{minutes, plural, =0{} other{ and # minutes}}' +
  '{sign, plural, =0{} =-1{ behind} =1{ ahead}}.'

test.each([
  ['{days, plural, =1 {# day} other {# days}} left', { days: 1 }, '1 day left'],
  ['{days, plural, =1 {# day} other {# days}} left', { days: 0 }, '0 days left'],
  ['{n, plural, =1{one} other{(#)}}', { n: '1,234' }, '(1,234)'],
  ['{n, plural, other{(#)}}', {}, '()'],
  [
    '{copies, plural, =0{none} other{<tag bold=true>#</tag> of {name}}}',
    { copies: 2, name: 'A' },
    '<tag bold=true>2</tag> of A',
  ],
  [offset, { hours: 9, minutes: 0, sign: -1 }, 'You are 9 hours behind.'],
  [offset, { hours: 5, minutes: 30, sign: 1 }, 'You are 5 hours and 30 minutes ahead.'],
  ['Allowed: # { ( ) } ~ {', {}, 'Allowed: # { ( ) } ~ {'],
  ['{value} LP', { value: 0 }, '0 LP'],
  ['Hello {name}', {}, 'Hello '],
])('%s with %j', (text, params, result) => expect(formatMessage(text, params)).toBe(result))
