import { darkTheme, lightTheme } from '@/core/theme/theme'
import { parseGradientMarkup } from './gradientMarkup'

const plus = ['#7EEBC4', '#DBFFEE', '#7EEBC4']
const { display1, display2 } = lightTheme.typography
const plain = (text: string) => ({ kind: 'plain', text })
const gradient = (text: string, look = {}) => ({ kind: 'gradient', text, ...look })

test.each([
  ['no element', 'up 12%', [plain('up 12%')]],
  [
    'an element in mid-sentence, its attributes any number of blanks apart',
    'up <gradient color=snsDefaultPlus   size=display2>12%</gradient> today',
    [plain('up '), gradient('12%', { colors: plus, size: display2 }), plain(' today')],
  ],
  [
    'a quoted colour and an unlisted size',
    '<gradient color="snsDefault" size=huge>0</gradient>',
    [gradient('0')],
  ],
  [
    'a later attribute in place of an earlier one, unless it is unlisted',
    '<gradient size=display1 color=snsSecond color=snsDefaultPlus size=x color=x>0</gradient>',
    [gradient('0', { colors: plus, size: display1 })],
  ],
  [
    'a line break inside an element',
    '<gradient size=display1>1\n2</gradient>',
    [plain('<gradient size=display1>1\n2</gradient>')],
  ],
])('%s', (_case, content, pieces) => {
  expect(parseGradientMarkup(content, lightTheme)).toEqual(pieces)
})

test('sizes are those of the theme', () => {
  const [piece] = parseGradientMarkup('<gradient size=display1>0</gradient>', darkTheme)
  expect(piece).toEqual(gradient('0', { size: darkTheme.typography.display1 }))
})
