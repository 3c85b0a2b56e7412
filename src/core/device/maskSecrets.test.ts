/*
 * Checks what `maskSecrets` hides and, as much, what it must leave readable. Secrets go by the
 * name of a field or query parameter, mail addresses by their looks, and errors come out as text.
 */
import { maskSecrets } from './maskSecrets'

test.each([
  ['a token', { accessToken: 'a1', id: 7 }, { accessToken: '•••', id: 7 }],
  ['a code below a list', [{ code: '123456' }], [{ code: '•••' }]],
  ['a whole record of secrets', { secrets: { key: 'k' } }, { secrets: '•••' }],
  [
    'the query of an address',
    { link: 'qor://login/okx?code=a1&id=7' },
    { link: 'qor://login/okx?code=•••&id=7' },
  ],
  [
    'an e-mail address in a sentence',
    { message: 'The session of jo.d+1@mail.example.com has ended.' },
    { message: 'The session of ••• has ended.' },
  ],
  ['an error that names an address', new Error('GET /x?token=a1'), 'Error: GET /x?token=•••'],
])('%s is masked', (_what, value, masked) => expect(maskSecrets(value)).toEqual(masked))

// `KR` stays for its two letters, the others because their names end in a harmless kind of code.
test('codes of languages, countries and states stay', () => {
  const value = [
    { languageCode: 'ko', status_code: 500 },
    { code: 'KR', calling_code: '+82' },
  ]
  expect(maskSecrets(value)).toEqual(value)
})

test('a record that holds itself comes to an end', () => {
  const record: Record<string, unknown> = {}
  record.list = [record]
  // The depth limit of 8 puts the ellipsis there; a copy that kept the loop would make
  // `JSON.stringify` throw.
  expect(JSON.stringify(maskSecrets(record))).toContain('…')
})
