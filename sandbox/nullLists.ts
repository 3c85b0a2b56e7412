import type { MiddlewareHandler } from 'hono'
import { rewrite, type SandboxEnv } from './answers'
import { viewerOf } from './sessions'
import { samplePersonOf } from './world/samplePeople'

const hasRecords = (list: unknown[]) => list.some(entry => typeof entry === 'object')

function nullForList(this: unknown, _name: string, value: unknown) {
  return Array.isArray(value) && !Array.isArray(this) && !hasRecords(value) ? null : value
}

/** The service may write null for a list: to some people it does so wherever one holds no records. */
export const nullLists: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  await next()
  if (samplePersonOf(viewerOf(c)?.id ?? '')?.getsNullLists) await rewrite(c, nullForList)
}
