/*
 * Checks how fixedIpExchanges sorts keys into set and notSet, including doubles, broken keys and
 * keys that are undefined.
 */
import { IPStatus, type ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { fixedIpExchanges } from './fixedIpExchanges'

/**
 * The cast lets a row give just the three fields that the function reads.
 */
const key = (exchange: string, pro_ip_status?: IPStatus, is_active = true) =>
  ({ exchange, pro_ip_status, is_active }) as ApiKeyRecord

// Columns: the rule, the keys, the expected set, the expected notSet.
test.each([
  [
    'each exchange once, in the order of the keys',
    [key('b', IPStatus.NOT_SET), key('a', IPStatus.SET), key('b', IPStatus.NOT_SET)],
    ['a'],
    ['b'],
  ],
  [
    'one with a key of each kind on both sides',
    [key('a', IPStatus.SET), key('a', IPStatus.NOT_SET)],
    ['a'],
    ['a'],
  ],
  [
    'no key that is broken or has no such addresses',
    [key('a', IPStatus.NOT_SET, false), key('b')],
    [],
    [],
  ],
  ['nothing before the keys are there', undefined, [], []],
])('%s', (_rule, keys, set, notSet) => expect(fixedIpExchanges(keys)).toEqual({ set, notSet }))
