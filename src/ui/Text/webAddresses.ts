const ADDRESS = /(?:https?:\/\/|\bwww\.)(?=\w)[\w\-.~:/?#[\]@!$&'()*+,;=%]+/gi
const CLOSING = /[.,;:!?'*)\]]$/

/** A mark that ends the sentence isn't part of its last address, while the bracket of "/a_(b)" is. */
function withoutClosingMarks(address: string): string {
  const isPart = address.endsWith(')') && address.split('(').length >= address.split(')').length
  return CLOSING.test(address) && !isPart ? withoutClosingMarks(address.slice(0, -1)) : address
}

const withScheme = (address: string) => (/^http/i.test(address) ? address : `https://${address}`)

/** Cuts a text at its web addresses; a piece with a `url` is one. */
export function splitAtWebAddresses(text: string) {
  const pieces: { text: string; url?: string }[] = []
  let from = 0
  for (const { 0: found, index } of text.matchAll(ADDRESS)) {
    const address = withoutClosingMarks(found)
    if (index > from) pieces.push({ text: text.slice(from, index) })
    pieces.push({ text: address, url: withScheme(address) })
    from = index + address.length
  }
  if (from < text.length) pieces.push({ text: text.slice(from) })
  return pieces
}
