import { spawn } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { mkdir } from 'node:fs/promises'
import path from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '../..')

// The packages' own entry files: no shell and no npx, so it works alike on every system.
const entries = {
  autolinking: 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js',
  eslint: 'node_modules/eslint/bin/eslint.js',
  expo: 'node_modules/expo/bin/cli',
  jest: 'node_modules/jest/bin/jest.js',
  playwright: 'node_modules/@playwright/test/cli.js',
  prettier: 'node_modules/prettier/bin/prettier.cjs',
  tsc: 'node_modules/typescript/bin/tsc',
}

export const toolCommand = (name, ...args) => [
  process.execPath,
  path.join(root, entries[name]),
  ...args,
]

/** Runs a command to its end and keeps what it wrote; `onOutput` hears of each piece. */
export function run([command, ...args], { env = {}, onOutput, ...options } = {}) {
  return new Promise(resolve => {
    const child = spawn(command, args, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      ...options,
      env: { ...process.env, FORCE_COLOR: '0', ...env },
    })
    const stop = () => child.kill(options.killSignal)
    process.once('exit', stop)
    const chunks = []
    child.stdout?.on('data', chunk => {
      chunks.push(chunk)
      onOutput?.(String(chunk))
    })
    child.stderr?.on('data', chunk => chunks.push(chunk))
    const end = ok => {
      process.off('exit', stop)
      resolve({ ok, output: Buffer.concat(chunks).toString().trimEnd() })
    }
    child.on('error', error => {
      chunks.push(Buffer.from(error.message))
      end(false)
    })
    child.on('close', code => end(code === 0))
  })
}

/** Runs Expo, which asks for nothing, opens nothing and reaches for nothing outside. */
export async function runExpo(args, { env, ...options } = {}) {
  // In the system's own folder the bundler's cache belongs to the first user of the machine who builds.
  const temporary = path.join(root, 'node_modules/.cache/tmp')
  await mkdir(temporary, { recursive: true })
  return run(toolCommand('expo', ...args), {
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', TMPDIR: temporary, ...env },
    ...options,
  })
}

/** A reason to stop that a person can act on: shown as one line, without a stack. */
export class PlainError extends Error {}

/** Whether a version is in a range like "^20.19.4 || >=25": npm's own reader may not be installed yet. */
export const isInRange = (version, range) =>
  range.split('||').some(part => {
    const [wanted, found] = [part, version].map(text => text.match(/\d+/g).map(Number))
    const different = found.findIndex((number, at) => number !== (wanted[at] ?? 0))
    const isNewer = different === -1 || found[different] > (wanted[different] ?? 0)
    return isNewer && (!part.includes('^') || found[0] === wanted[0])
  })

function checkNode() {
  const { engines } = JSON.parse(readFileSync(path.join(root, 'package.json'), 'utf8'))
  if (isInRange(process.versions.node, engines.node)) return
  throw new PlainError(
    `Quillorn doesn't run with Node.js ${process.versions.node}: install the current one from https://nodejs.org (${engines.node} will do).`,
  )
}

/** Runs a script's main function; a `PlainError` ends it with its text alone. */
export async function main(start) {
  // Ended from outside, a script still ends what it has started.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
    process.once(signal, (_name, number) => process.exit(128 + number))
  // npm hands a signal to the shell between them only, which ends without a word.
  const parent = process.ppid
  if (process.env.npm_lifecycle_event)
    setInterval(() => process.ppid === parent || process.exit(1), 1000).unref()
  // Set to "production", it would leave out what the page and the tests are made with.
  delete process.env.NODE_ENV
  try {
    checkNode()
    await start()
  } catch (error) {
    console.error(error instanceof PlainError ? error.message : error)
    process.exit(1)
  }
}
