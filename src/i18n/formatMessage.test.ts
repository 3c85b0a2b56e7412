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
  // Nor does it turn the words around it.
  ['{name}: {text}', { name: '\u202eevil', text: 'Done.' }, 'evil: Done.'],
  [
    '{name}: {text}',
    { name: 'a\u2069', text: 'Gone: \u2068مرحبا\u2069' },
    'a: \u200e\u2068Gone: \u2068مرحبا\u2069\u2069',
  ],
  // What others write is no markup: "<" is never left alone.
  [
    '<tag bold=true>{name}</tag>',
    { name: '<tags link=x>a</tags><tag <tag link=y>b</tag></tag>' },
    '<tag bold=true><\u2060tags link=x>a<\u2060/tags><\u2060tag <\u2060tag link=y>b<\u2060/tag><\u2060/tag></tag>',
  ],
])('%s with %j', (text, params, result) => expect(formatMessage(text, params)).toBe(result))
