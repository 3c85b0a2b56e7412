/** In a browser, what a reference to a view holds is an element of the page. */
export const nodeOf = (view: { current: unknown }) => view.current as HTMLElement
