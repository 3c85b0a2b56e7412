import { spawn } from 'node:child_process'
import { PlainError, root } from './tools.mjs'

/** Starts the stand-in of the service as a process of its own, which ends together with this one. */
export function startSandbox(port) {
  const child = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
    env: { ...process.env, SANDBOX_PORT: String(port) },
  })
  return new Promise((resolve, reject) => {
    child.once('message', resolve)
    child.once('exit', () => reject(new PlainError('The stand-in of the service could not start.')))
  })
}

export const howToSignIn = service =>
  `Sign in as trader@example.com with the password Passw0rd!
Mails with codes arrive at ${service}/__sandbox/mail`
