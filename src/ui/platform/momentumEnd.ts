type ScrollViewNode = HTMLElement & {
  getScrollResponder?: () => { scrollResponderHandleMomentumScrollEnd(event: object): void }
}

/** Tells every scroll view of the page when it has come to rest, which the browser build leaves out. */
document.addEventListener(
  'scrollend',
  ({ target }) => {
    const node = target as ScrollViewNode
    const contentOffset = { x: node.scrollLeft, y: node.scrollTop }
    node
      .getScrollResponder?.()
      .scrollResponderHandleMomentumScrollEnd({ nativeEvent: { contentOffset } })
  },
  true,
)
