/** The list of a page, to be sent back to its top. */
export type ScrollableList = {
  scrollToOffset: (options: { offset: number; animated?: boolean }) => void
}

export type ListRef = (list: ScrollableList | null) => void
