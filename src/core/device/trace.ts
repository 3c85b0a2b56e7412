import { createTrace } from './createTrace'

export type { TraceEntry } from './createTrace'

export const trace = createTrace()
