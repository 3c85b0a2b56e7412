/*
 * Fetches the file's address, since `fetch` also reads `blob:` and `data:` ones.
 */
import type { localFile as native } from './localFile'

export const localFile: typeof native = {
  read: async uri => (await fetch(uri)).blob(),
}
