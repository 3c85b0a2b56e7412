import { runsOf } from './markup'

test.each([
  ['plain', [{ text: 'plain' }]],
  [
    'a <tag bold=true color=red>b</tag> c',
    [{ text: 'a ' }, { text: 'b', attributes: { bold: 'true', color: 'red' } }, { text: ' c' }],
  ],
  ['<tag underline=true >x=1</tag>', [{ text: 'x=1', attributes: { underline: 'true' } }]],
  ['<tag>b</tag>', [{ text: 'b' }]],
  ['<tag bold=true>a\nb</tag>', [{ text: '<tag bold=true>a\nb</tag>' }]],
])('%j', (text, runs) => expect(runsOf(text)).toEqual(runs))
