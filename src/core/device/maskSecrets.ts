const SECRET =
  /token|passw|pass_?(phrase|code)|secret|signature|credential|code|^otp|authori[sz]ation|cookie|(access|api|private)_?key|^(old|new)$/i
const HARMLESS = /(language|country|region|calling|currency|status|error)_?code$/i
const MASK = '•••'
const DEEPEST = 8

/** Events call the code of a language or a country by that word alone, as others do what signs a user in. */
const isLocale = (name: string, value: unknown) =>
  name === 'code' && /^[a-z]{2}$/i.test(String(value))

const isSecret = (name: string, value?: unknown) =>
  SECRET.test(name) && !HARMLESS.test(name) && !isLocale(name, value)

/** A signed token, which is known by its looks wherever it stands. */
const SIGNED_TOKEN = /\beyJ[\w-]+\.[\w-]+\.[\w-]*/g

const MAIL_ADDRESS = /[\w.%+-]{1,64}(?:@|%40)[\w.-]+\.[a-z]{2,}/gi

const maskText = (text: string) =>
  text
    .replace(SIGNED_TOKEN, MASK)
    .replace(MAIL_ADDRESS, MASK)
    .replace(/([?&#])([^=&#\s]+)=[^&#\s]*/g, (part, mark: string, name: string) =>
      isSecret(name) ? `${mark}${name}=${MASK}` : part,
    )

/**
 * A copy without e-mail addresses, and without the values whose name speaks of a secret, in records and in
 * queries of addresses.
 */
export function maskSecrets(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return maskText(value)
  if (value instanceof Error) return `${value.name}: ${maskText(value.message)}`
  if (value instanceof Date || typeof value !== 'object' || value === null) return value
  if (depth === DEEPEST) return '…'
  if (Array.isArray(value)) return value.map(member => maskSecrets(member, depth + 1))
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      isSecret(name, member) && member ? MASK : maskSecrets(member, depth + 1),
    ]),
  )
}

/** Masks the secrets in what analytics or the monitoring is told, and keeps its type. */
export const maskProperties = <Properties extends Record<string, unknown> | undefined>(
  properties: Properties,
) => maskSecrets(properties) as Properties
