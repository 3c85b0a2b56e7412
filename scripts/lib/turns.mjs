import { once } from 'node:events'
import { createServer } from 'node:net'
import { setTimeout as wait } from 'node:timers/promises'

// Held by the run whose turn it is. The system frees it with that process, however it ends.
const PORT = 21_843
// In seconds of the run's life. Whoever has waited so long tries it beside the others.
const PATIENCE = 45 * 60

/** Whether the port is taken, else the server that holds it from now on. */
async function take() {
  const server = createServer().unref()
  try {
    server.listen({ port: PORT, host: '127.0.0.1', exclusive: true })
    await once(server, 'listening')
    return { server }
  } catch ({ code }) {
    return { isTaken: code === 'EADDRINUSE' }
  }
}

/**
 * Does what depends on time while no other whole run on this machine does: two at once would make each other's
 * tests too slow.
 */
export async function inTurn(work) {
  let turn = await take()
  if (turn.isTaken) console.log('Waiting for the tests of another run on this machine ...')
  while (turn.isTaken && process.uptime() < PATIENCE) {
    await wait(1000)
    turn = await take()
  }
  try {
    return await work()
  } finally {
    turn.server?.close()
  }
}
