import { trace } from './trace'

type Properties = Record<string, unknown>

// No analytics account belongs to this build yet: what would be sent can be read in the trace.
export const analytics = {
  track: (name: string, properties?: Properties) =>
    trace.add('analytics', 'track', name, ...(properties ? [properties] : [])),
  setUserId: (id?: string) => trace.add('analytics', 'setUserId', id),
  identify: (properties: Properties) => trace.add('analytics', 'identify', properties),
  clear: () => trace.add('analytics', 'clear'),
}
