/** What a sample post says, and what stands under it. */
export type PostText = {
  title?: string
  content: string
  /** A chart, or the service's card. */
  hasPicture?: boolean
  threads?: Thread[]
}

/** A comment and its replies: the first is by the writer of the post, the second by whoever has commented. */
export type Thread = [comment: string, ...replies: string[]]
