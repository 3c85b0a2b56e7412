import { trace } from './trace'

// No crash-report account belongs to this build yet: what would be sent can be read in the trace.
export const crashReports = {
  setEnabled: (on: boolean) => trace.add('crashReports', 'setEnabled', on),
  setUserId: (id: string) => trace.add('crashReports', 'setUserId', id),
  setAttributes: (attributes: Record<string, string>) =>
    trace.add('crashReports', 'setAttributes', attributes),
  record: (error: unknown) => trace.add('crashReports', 'record', error),
}
