import type { MarkdownNode } from './parseMarkdown'

type TextLine = { text: MarkdownNode[] }
export type PictureLine = {
  picture: MarkdownNode
  /** Where a press on it leads. */
  address?: string
}

const hasPicture = ({ type, children }: MarkdownNode): boolean =>
  type === 'image' || children.some(hasPicture)

const isBlank = ({ type, content, children }: MarkdownNode): boolean =>
  /break$/.test(type) || (!content.trim() && children.every(isBlank))

/** What stands on its own, apart from the blanks and breaks around it. */
function trimmed(nodes: MarkdownNode[]) {
  const start = nodes.findIndex(node => !isBlank(node))
  return start < 0 ? [] : nodes.slice(start, nodes.findLastIndex(node => !isBlank(node)) + 1)
}

/**
 * Pictures stand between the lines of a text, not in them. One inside bold letters or a link parts
 * these in two, and keeps the address of its link.
 */
export function linesOf(nodes: readonly MarkdownNode[]): (TextLine | PictureLine)[] {
  const lines: (TextLine | PictureLine)[] = [{ text: [] }]
  const addText = (node: MarkdownNode) => {
    const last = lines.at(-1)!
    if ('text' in last) last.text.push(node)
    else lines.push({ text: [{ ...node, content: node.content.trimStart() }] })
  }
  for (const node of nodes) {
    if (node.type === 'image') {
      lines.push({ picture: node })
    } else if (!hasPicture(node)) {
      addText(node)
    } else {
      const address = node.type === 'link' ? String(node.attributes.href) : undefined
      for (const line of linesOf(node.children)) {
        if ('text' in line) addText({ ...node, children: line.text })
        else lines.push({ ...line, address: line.address ?? address })
      }
    }
  }
  return lines
    .map(line => ('text' in line ? { text: trimmed(line.text) } : line))
    .filter(line => !('text' in line) || line.text.length > 0)
}
