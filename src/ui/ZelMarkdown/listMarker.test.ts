/*
 * Checks the markers that listMarkerOf gives the items of small parsed lists, in the order of the
 * text.
 */
import { listMarkerOf } from './listMarker'
import { parseMarkdown, type MarkdownNode } from './parseMarkdown'

function markersIn(nodes: MarkdownNode[], ancestors: MarkdownNode[] = []): (string | undefined)[] {
  // The node goes in front of its ancestors, because the nearest numbered list gives the start.
  return nodes.flatMap(node => [
    ...(node.type === 'list_item' ? [listMarkerOf(node, ancestors)] : []),
    ...markersIn(node.children, [node, ...ancestors]),
  ])
}

// A list from 0 is marked from "1.", as 0 || 1 is 1.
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
