import { createServer } from 'node:net'
import { PlainError } from './tools.mjs'

/** The port that a variable names, tried out, so that a busy one is told before anything else is done. */
export async function freePort(variable, usual) {
  const port = Number(process.env[variable] || usual)
  const isFree = await new Promise(resolve => {
    const server = createServer()
    server.once('error', () => resolve(false))
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(true)))
  })
  if (isFree) return port
  throw new PlainError(
    `Port ${port} is in use. Stop what runs there, or name another one: ${variable}=${port + 1} npm start`,
  )
}
