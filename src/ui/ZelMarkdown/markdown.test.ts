/*
 * Checks the steps behind the drawn markdown that need no screen: the markers of list items, the
 * captions of pictures and the words that parseMarkdown leaves of a text. Two walks make the node
 * tree comparable: markersIn collects markers, handing down the ancestors, and textIn joins the
 * contents. Captions need no tree, as captionOf takes a bare string.
 */
import { captionOf } from './caption'
import { listMarkerOf } from './listMarker'
import { parseMarkdown, type MarkdownNode } from './parseMarkdown'

function markersIn(nodes: MarkdownNode[], ancestors: MarkdownNode[] = []): (string | undefined)[] {
  return nodes.flatMap(node => [
    ...(node.type === 'list_item' ? [listMarkerOf(node, ancestors)] : []),
    ...markersIn(node.children, [node, ...ancestors]),
  ])
}

/**
 * The "¶" behind a paragraph tells a new paragraph from a line break inside one.
 */
const textIn = (nodes: MarkdownNode[]): string =>
  nodes
    .map(({ type, content, children }) =>
      /break$/.test(type) ? '\n' : content + textIn(children) + (type === 'paragraph' ? '¶' : ''),
    )
    .join('')

// In the last case the inner list starts at 7 and its second item has index 1, which gives "8.".
test.each([
  ['- a\n- b', ['•', '•']],
  ['3. a\n4. b', ['3.', '4.']],
  ['1) a\n2) b', ['1)', '2)']],
  ['0. a\n1. b', ['1.', '2.']],
  ['1. a\n   - b\n2. c', ['1.', '•', '2.']],
  ['- a\n\n  5. b', ['•', '•']],
  ['1. a\n\n   7. b\n   8. c', ['1.', '7.', '8.']],
])('the items of %j are marked %j', (text, markers) =>
  expect(markersIn(parseMarkdown(text))).toEqual(markers),
)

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

// In the second case the first </p> becomes a line break and the rest is parsed again, which
// decodes &amp; and yields one paragraph of two lines.
test.each([
  ['a <b>bold</b> word<br>and a line', 'a bold word\nand a line¶'],
  ['<div class="x"><p>One &amp; two</p><p>three</p></div>', 'One & two\nthree¶'],
  ['<script>steal()</script>\n\nsafe', 'safe¶'],
  ['<div\nunfinished', ''],
  ['one\ntwo (c)', 'one\ntwo ©¶'],
])('%j reads %j', (text, shown) => expect(textIn(parseMarkdown(text))).toBe(shown))
