import type * as native from './randomId'
import { textOfBytes } from './textOfBytes'

const randomBytes = (length: number) => crypto.getRandomValues(new Uint8Array(length))

export const shortId: typeof native.shortId = () => textOfBytes(randomBytes(16))

// The browser's own function is missing on a page that a phone opens over the local network.
export const uuid: typeof native.uuid = () => {
  const bytes = randomBytes(16)
  bytes[6] = (bytes[6]! & 0x0f) | 0x40
  bytes[8] = (bytes[8]! & 0x3f) | 0x80
  const hex = Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('')
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5')
}
