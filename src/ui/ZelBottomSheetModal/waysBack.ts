type Place = { readonly isConnected: boolean }

/** Remembers what has opened each sheet: there the screen reader, or the keyboard, goes on at its end. */
export function createWaysBack<Element extends Place>() {
  const sheets: { frame: Element; opener?: Element | null }[] = []
  return {
    note: (frame: Element, opener?: Element | null) => void sheets.push({ frame, opener }),
    /**
     * To what has opened a sheet that has closed. Where that has gone with a sheet of its own, to what has
     * opened that one. Nowhere while another sheet lies above.
     */
    from(frame: Element) {
      if (sheets.at(-1)?.frame !== frame) return undefined
      for (let closed = sheets.pop(); closed; closed = sheets.pop()) {
        if (closed.opener?.isConnected) return closed.opener
        const below = sheets.at(-1)?.frame
        if (below?.isConnected) return below
      }
      return undefined
    },
  }
}
