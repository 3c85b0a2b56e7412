import { splitAtWebAddresses } from './webAddresses'

const addressesIn = (text: string) => splitAtWebAddresses(text).flatMap(({ url }) => url ?? [])

test.each([
  ['no address here, e.g. 3.5', []],
  ['awww... https://', []],
  ['See https://a.com/x?y=1#z.', ['https://a.com/x?y=1#z']],
  ['(www.a.com), http://b.com/', ['https://www.a.com', 'http://b.com/']],
  ['https://a.com/w_(c) https://a.com/d)', ['https://a.com/w_(c)', 'https://a.com/d']],
  ['www.a.com에서 확인하세요', ['https://www.a.com']],
])('%s', (text, urls) => {
  expect(addressesIn(text)).toEqual(urls)
  const pieces = splitAtWebAddresses(text)
  expect(pieces.map(piece => piece.text).join('')).toBe(text)
})
