import type { ExchangeRecord } from '@/core/exchanges/exchanges'

export type GuideStepName = 'login' | 'manage' | 'generate' | 'permission' | 'copyIp' | 'into'

// These exchanges make a key first and ask for its rights then.
const makesKeyFirst = new Set(['binance', 'bingx', 'bitget'])

/** The steps to a key in the order in which the exchange's own pages ask for them. */
export function guideStepsOf({ name, ip }: Pick<ExchangeRecord, 'name' | 'ip'>): GuideStepName[] {
  const copyIp: GuideStepName[] = ip ? ['copyIp'] : []
  const rights: GuideStepName[] =
    name === 'okex' ? [...copyIp, 'permission'] : ['permission', ...copyIp]
  return [
    'login',
    'manage',
    ...(makesKeyFirst.has(name) ? ['generate' as const] : []),
    ...rights,
    'into',
  ]
}
