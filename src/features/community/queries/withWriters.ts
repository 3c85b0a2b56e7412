import type { CommentRecord, PostRecord } from '../api/posts'

/** Whoever has gone may leave something behind without its writer: no row can show it, and all others stay. */
export const withWriters = <Written extends PostRecord | CommentRecord>(all: Written[] = []) =>
  all.filter(({ user }: Partial<Written>) => user)
