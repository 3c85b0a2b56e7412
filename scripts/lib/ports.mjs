import { once } from 'node:events'
import { connect, createServer } from 'node:net'
import { PlainError } from './tools.mjs'

const usualPorts = { PORT: 8081, SANDBOX_PORT: 4100 }

/** Whether a program answers at ::1, which browsers ask first. It may have left 127.0.0.1 free. */
const answersAtIPv6 = port =>
  new Promise(resolve => {
    const socket = connect({ port, host: '::1', timeout: 1000 })
    const end = answers => {
      socket.destroy()
      resolve(answers)
    }
    socket.once('connect', () => end(true))
    for (const event of ['error', 'timeout']) socket.once(event, () => end(false))
  })

/** Holds a port, so that nobody else gets it, or gives nothing when somebody has it. */
async function hold(variable, port) {
  const server = createServer()
  try {
    server.listen({ port, host: '127.0.0.1' })
    await once(server, 'listening')
  } catch ({ code, message }) {
    if (code === 'EADDRINUSE') return
    throw new PlainError(`${variable}=${port} can't be used: ${message}`)
  }
  if (!(await answersAtIPv6(server.address().port))) return server
  server.close()
}

async function holdNext(variable, port) {
  for (let next = Number(port) + 1; ; next++) {
    const server = await hold(variable, next)
    if (server) return server
  }
}

/** What to type to start once more with these ports. */
function lineWith(ports) {
  const command = process.env.npm_lifecycle_event === 'dev' ? 'npm run dev' : 'npm start'
  const settings = Object.entries(ports).filter(([name, port]) => port !== usualPorts[name])
  return process.platform === 'win32'
    ? [...settings.map(([name, port]) => `$env:${name}=${port}`), command].join('; ')
    : [...settings.map(([name, port]) => `${name}=${port}`), command].join(' ')
}

/** The ports of the page and of the stand-in, tried out before anything else is done. */
export async function freePorts() {
  const taken = []
  const held = {}
  // The first one is held meanwhile: they can't be the same.
  for (const [variable, usual] of Object.entries(usualPorts)) {
    const port = process.env[variable] || usual
    held[variable] = await hold(variable, port)
    if (held[variable]) continue
    taken.push(port)
    held[variable] = await holdNext(variable, port)
  }
  const ports = Object.fromEntries(
    Object.entries(held).map(([variable, server]) => [variable, server.address().port]),
  )
  await Promise.all(Object.values(held).map(server => new Promise(done => server.close(done))))
  if (taken.length === 0) return [ports.PORT, ports.SANDBOX_PORT]
  const [are, them] =
    taken.length === 1
      ? [`Port ${taken} is`, 'another one']
      : [`Ports ${taken.join(' and ')} are`, 'others']
  throw new PlainError(
    `${are} in use. Stop what runs there, or take ${them}:\n\n  ${lineWith(ports)}\n`,
  )
}
