import { createSandbox } from './createSandbox'

createSandbox({ port: Number(process.env.SANDBOX_PORT || 4100), marketMoves: true }).then(
  ({ origin }) => {
    // Started by another process, it tells that it is ready and ends together with it.
    process.send?.(origin)
    process.once('disconnect', () => process.exit())
    // The first ranking takes a while: it is reckoned before somebody waits for it.
    void fetch(`${origin}/v3/rank`)
    if (!process.send) console.log(`The stand-in of the service answers at ${origin}`)
  },
  (error: unknown) => {
    console.error(error)
    process.exit(1)
  },
)
