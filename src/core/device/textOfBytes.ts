const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_'

/** One letter for each byte, every letter equally likely. */
export const textOfBytes = (bytes: Uint8Array) =>
  Array.from(bytes, byte => LETTERS[byte % LETTERS.length]).join('')
