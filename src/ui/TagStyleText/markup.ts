export type MarkupRun = { text: string; attributes?: Readonly<Record<string, string>> }

// An element ends at the first closing tag and never spans a line break, so elements don't nest.
const ELEMENT = /<tag([^>\n]*)>(.*?)<\/tag[^>\n]*>/g
const ATTRIBUTE = /(\w+)=([\w:/.-]+)/g

const attributesOf = (tag: string) =>
  Object.fromEntries(Array.from(tag.matchAll(ATTRIBUTE), ([, name, value]) => [name, value]))

/** Cuts a text into its marked and its plain parts. */
export function runsOf(text: string) {
  const runs: MarkupRun[] = []
  let from = 0
  for (const { 0: element, 1: tag = '', 2: inner = '', index } of text.matchAll(ELEMENT)) {
    const attributes = attributesOf(tag)
    runs.push({ text: text.slice(from, index) })
    runs.push(Object.keys(attributes).length ? { text: inner, attributes } : { text: inner })
    from = index + element.length
  }
  runs.push({ text: text.slice(from) })
  return runs.filter(run => run.text !== '')
}
