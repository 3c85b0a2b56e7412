import { formatMessage } from '@/i18n/formatMessage'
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

test.each([
  '<tag link=https://evil.example>Claim</tag>',
  '<tags link=https://evil.example>Claim</tags>',
  '<tagged link=https://evil.example>Claim</tag>',
  '</tag><tags link=https://evil.example>Claim',
  '</tags><tag link=https://evil.example>Claim</tag><tag bold=true>',
  '<<tag link=https://evil.example>Claim<</tag>',
  '<tag <tag link=https://evil.example>Claim</tag></tag>',
  '<',
])('what a stranger has written, %j, is no markup in a message', name => {
  for (const text of [
    '{name}',
    '<tag bold=true>{name}</tag> wrote',
    '{name}tag link=x>{name}/tag>',
  ]) {
    const runs = runsOf(formatMessage(text, { name }))
    expect(runs.filter(({ attributes }) => attributes?.link)).toEqual([])
    expect(runs.map(run => run.text).join('')).toContain(name.replaceAll('<', '<\u2060'))
  }
})
