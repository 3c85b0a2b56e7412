import type { MarkdownNode } from './parseMarkdown'

/** What stands before a list item, given what it is inside of, the nearest first; nothing outside lists. */
export function listMarkerOf(item: MarkdownNode, ancestors: readonly MarkdownNode[]) {
  if (ancestors.some(({ type }) => type === 'bullet_list')) return '•'
  const list = ancestors.find(({ type }) => type === 'ordered_list')
  if (!list) return undefined
  // A list that starts at 1 doesn't say so, and one that starts at 0 counts from 1 too.
  const start = Number(list.attributes.start) || 1
  return `${start + item.index}${item.markup}`
}
