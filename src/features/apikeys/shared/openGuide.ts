import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { openWeb } from '@/core/links/openWeb'
import { getMessage } from '@/i18n/getMessage'

/** How to make a key at an exchange. Where it has no guide of its own, the one for all exchanges helps. */
export const openGuide = (exchange?: ExchangeRecord) =>
  void openWeb(exchange?.guide?.guide_link || getMessage('Common.Api.Guides'))
