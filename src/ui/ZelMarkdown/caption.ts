type Alignment = 'left' | 'center' | 'right'

const ALIGNMENT = /\{align: (.*?)\}/s
const BLOCKS = /\s*\{[^)]*\}\s*/g

const isAlignment = (text?: string): text is Alignment =>
  text === 'left' || text === 'center' || text === 'right'

/** A picture's alternative text is its caption, and says in braces where that stands: "Profit {align: left}". */
export function captionOf(text: string): { caption: string; alignment: Alignment } {
  const alignment = ALIGNMENT.exec(text)?.[1]
  return {
    caption: text.replace(BLOCKS, ''),
    alignment: isAlignment(alignment) ? alignment : 'center',
  }
}
