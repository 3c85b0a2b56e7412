export class UnsafePathValue extends Error {
  override name = 'UnsafePathValue'
}

// eslint-disable-next-line no-control-regex
const CHANGES_THE_PATH = /[/\\?#%\s\u0000-\u001f\u007f]/g
const HALF_A_PAIR = /[\ud800-\udbff](?![\udc00-\udfff])|(?<![\ud800-\udbff])[\udc00-\udfff]/

/** A value from outside (an id of a link, a typed name or address) as one segment of a path. */
export function pathValue(value: string | number) {
  const text = String(value)
  if (text === '.' || text === '..' || HALF_A_PAIR.test(text)) {
    throw new UnsafePathValue('not usable in a path')
  }
  return text.replace(CHANGES_THE_PATH, encodeURIComponent)
}
