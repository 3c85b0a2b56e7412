/*
 * Looks up by exchange name the texts, event names and button look of an exchange that has an
 * entry in the table.
 */
import { GuideId } from '@/core/state/appTour'

/** What differs between the exchanges that make a key by themselves. */
const fastApis = {
  binance: {
    texts: 'ApiCreate.binance',
    tabEvent: 'api_create__binance_tab_select',
    connectEvent: 'api_create__press_binance_fast_api',
    button: { backgroundColor: '#F6D658' },
    label: 'Black',
    tourStep: GuideId.ApiRegisterFast,
  },
  okex: {
    texts: 'ApiCreate.okex',
    tabEvent: 'api_create__okex_tab_select',
    connectEvent: 'api_create__press_okex_fast_api',
    button: { backgroundColor: '#000000', borderWidth: 1 },
    label: 'White',
    tourStep: undefined,
  },
} as const

export type FastApi = (typeof fastApis)[keyof typeof fastApis]

/**
 * Object.hasOwn keeps inherited names out: 'toString' gives undefined here, where a bare index
 * would return the function from Object.prototype.
 */
export const fastApiOf = (exchange: string): FastApi | undefined =>
  Object.hasOwn(fastApis, exchange) ? fastApis[exchange as keyof typeof fastApis] : undefined
