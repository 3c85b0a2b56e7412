/*
 * Checks how captionOf splits a picture's alternative text into caption and alignment.
 */
import { captionOf } from './caption'

// The braces match up to the last "}", so "One {x} two {align: left}" loses its "two" as well; a
// ")" inside them prevents the match.
test.each([
  ['Profit {align: left}', 'Profit', 'left'],
  ['{align: right} Profit', 'Profit', 'right'],
  ['Profit', 'Profit', 'center'],
  ['', '', 'center'],
  ['Profit {align: justify}', 'Profit', 'center'],
  ['One {x} two {align: left}', 'One', 'left'],
  ['Open {(a)} end', 'Open {(a)} end', 'center'],
])('the caption in %j is %j at the %s', (text, caption, alignment) =>
  expect(captionOf(text)).toEqual({ caption, alignment }),
)
