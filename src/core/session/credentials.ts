import { keepLength } from '../display/textChange'

const MAX_ADDRESS_LENGTH = 254
const MAX_LOCAL_PART_LENGTH = 64
const MAX_LABEL_LENGTH = 63

const localRun = String.raw`[-A-Za-z0-9!#$%&'*+/=?^_{|}~\x60]+`
const domain = String.raw`[A-Za-z0-9](?:-*\.?[A-Za-z0-9])*\.[A-Za-z](?:-?[A-Za-z0-9])+`
const ADDRESS = new RegExp(String.raw`^(?!\x60)${localRun}(?:\.${localRun})*@${domain}$`)

/** The one rule for every field that takes an e-mail address. */
export function isEmailAddress(text: string) {
  if (text.length > MAX_ADDRESS_LENGTH || !ADDRESS.test(text)) return false
  const [localPart = '', host = ''] = text.split('@')
  return (
    localPart.length <= MAX_LOCAL_PART_LENGTH &&
    host.split('.').every(label => label.length <= MAX_LABEL_LENGTH)
  )
}

/** A code as it is sent: what was copied with it is left out, and takes no room. */
export const typedCode = (text: string, before = '', length?: number) =>
  keepLength(before, text.replace(/\s/g, ''), length)
