import type { WebPage as Native } from './WebPage'

/** A frame doesn't tell whether its page has come. */
export const WebPage: typeof Native = ({ url }) => (
  <iframe src={url} title={url} style={{ flex: 1, width: '100%', border: 0 }} />
)
