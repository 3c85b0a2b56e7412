/*
 * Checks how linesOf parts a paragraph at its pictures, by writing text lines as they read and
 * pictures as their content in brackets.
 */
import { linesOf } from './linesOf'
import { parseMarkdown, type MarkdownNode } from './parseMarkdown'

const textIn = ({ type, content, children }: MarkdownNode): string => {
  if (/break$/.test(type)) return '\n'
  const text = content + children.map(textIn).join('')
  // The asterisks show that both halves of a parted bold run stay bold.
  return type === 'strong' ? `*${text}*` : text
}

// "before " keeps its last blank, since linesOf drops blank nodes at the ends of a line and trims
// only the text behind a picture.
test.each([
  ['before ![Key](key.png) after', ['before ', '[Key]', 'after']],
  ['One\n![Key](key.png)\n![Two](two.png)\ntwo\nthree', ['One', '[Key]', '[Two]', 'two\nthree']],
  ['a **bold ![Key](key.png) word** b', ['a *bold *', '[Key]', '*word* b']],
  ['[**![Key](key.png)** this way](https://a.example)', ['[Key]->https://a.example', 'this way']],
])('%j stands in the lines %j', (text, shown) => {
  // Each case is a single paragraph, whose children are the inline nodes.
  const lines = linesOf(parseMarkdown(text)[0]!.children).map(line => {
    if ('text' in line) return line.text.map(textIn).join('')
    return `[${line.picture.content}]${line.address ? `->${line.address}` : ''}`
  })
  expect(lines).toEqual(shown)
})
