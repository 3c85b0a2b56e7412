export function servePage(options: {
  port?: number
  service: string
  folder?: string
}): Promise<{ origin: string; close: () => Promise<void> }>
