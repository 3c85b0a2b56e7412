import { once } from 'node:events'
import { createServer } from 'node:net'
import { PlainError } from './tools.mjs'

async function tryPort(variable, usual) {
  const port = process.env[variable] || usual
  const server = createServer()
  try {
    server.listen({ port, host: '127.0.0.1' })
    await once(server, 'listening')
    return server
  } catch ({ code, message }) {
    throw new PlainError(
      code === 'EADDRINUSE'
        ? `Port ${port} is in use. Stop what runs there, or name another one in ${variable}.`
        : `${variable}=${port} can't be used: ${message}`,
    )
  }
}

/** The ports of the page and of the stand-in, tried out before anything else is done. */
export async function freePorts() {
  const page = await tryPort('PORT', 8081)
  // The first one is held meanwhile: they can't be the same.
  const sandbox = await tryPort('SANDBOX_PORT', 4100)
  const ports = [page, sandbox].map(server => server.address().port)
  await Promise.all([page, sandbox].map(server => new Promise(done => server.close(done))))
  return ports
}
