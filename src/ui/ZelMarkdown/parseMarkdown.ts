import MarkdownIt, { type Token } from 'markdown-it'

export type MarkdownNode = {
  /** Such as "paragraph", "heading", "list_item", "text", "image". */
  type: string
  /** Of an HTML element that would show it, such as "h2". */
  tag: string
  content: string
  /** What the source marks the node with: of a list item, the "." or ")" behind its number. */
  markup: string
  attributes: Readonly<Record<string, string | number | undefined>>
  /** Its position among its siblings. */
  index: number
  /** Stands close to its neighbours, as the items of a list without empty lines between them. */
  isTight: boolean
  children: MarkdownNode[]
}

const parser = new MarkdownIt({ html: true, typographer: true, breaks: true })

const NOT_FOR_READERS = /<(script|style)\b.*?<\/\1>|<!--.*?-->/gis
const LINE_ENDS = /<br\b[^>]*>|<\/(?:p|div|li|tr|h\d)>\s*/gi
const TAGS = /<[a-z/!?][^>]*(?:>|$)/gi

/** The words of an HTML text. Its tags are never drawn. */
const textOfHtml = (html: string) =>
  html.replace(NOT_FOR_READERS, '').replace(LINE_ENDS, '\n').replace(TAGS, '').trim()

const plainText = (tokens: Token[] | null): string =>
  (tokens ?? [])
    .map(({ type, content, children }) => {
      if (type === 'html_inline') return ''
      return /break$/.test(type) ? ' ' : content || plainText(children)
    })
    .join('')

function nodeOf(token: Token, index: number): MarkdownNode {
  const isPicture = token.type === 'image'
  return {
    type: token.type.replace(/_open$/, ''),
    tag: token.tag,
    content: isPicture ? plainText(token.children) : token.content,
    markup: token.markup,
    attributes: Object.fromEntries(token.attrs ?? []),
    index,
    isTight: token.hidden,
    children: [],
  }
}

function addTokens(tokens: Token[], root: MarkdownNode[]) {
  const open = [root]
  for (const token of tokens) {
    const siblings = open.at(-1)!
    if (token.nesting < 0) {
      open.pop()
    } else if (token.type === 'inline') {
      addTokens(token.children ?? [], siblings)
    } else if (token.type === 'html_inline') {
      if (/^<br\b/i.test(token.content))
        siblings.push({ ...nodeOf(token, siblings.length), type: 'hardbreak', content: '' })
    } else if (token.type === 'html_block') {
      addTokens(parser.parse(textOfHtml(token.content), {}), siblings)
    } else {
      const node = nodeOf(token, siblings.length)
      siblings.push(node)
      if (token.nesting > 0) open.push(node.children)
    }
  }
}

export function parseMarkdown(text: string) {
  const nodes: MarkdownNode[] = []
  addTokens(parser.parse(text, {}), nodes)
  return nodes
}
