/*
 * Checks which words parseMarkdown leaves of a text with HTML in it, read back from the node tree.
 */
import { parseMarkdown, type MarkdownNode } from './parseMarkdown'

const textIn = (nodes: MarkdownNode[]): string =>
  nodes
    .map(({ type, content, children }) =>
      /break$/.test(type) ? '\n' : content + textIn(children) + (type === 'paragraph' ? '¶' : ''),
    )
    .join('')

// A tag without its ">" is taken up to the end of the text, so "<div\nunfinished" leaves nothing.
test.each([
  ['a <b>bold</b> word<br>and a line', 'a bold word\nand a line¶'],
  ['<div class="x"><p>One &amp; two</p><p>three</p></div>', 'One & two\nthree¶'],
  ['<script>steal()</script>\n\nsafe', 'safe¶'],
  ['<div\nunfinished', ''],
  ['one\ntwo (c)', 'one\ntwo ©¶'],
])('%j reads %j', (text, shown) => expect(textIn(parseMarkdown(text))).toBe(shown))
