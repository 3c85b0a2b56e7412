import { createTrace } from './createTrace'
import { standIn } from './standIn'

export const trace = createTrace()

// Browser tests read here what was sent, and say what the device is like: before the page loads with
// a plain record, later with `set`.
const page = globalThis as { quillornTrace?: unknown; quillornDevice?: object }
standIn.set({ ...page.quillornDevice })
page.quillornTrace = trace
page.quillornDevice = standIn
