import { supportMessenger } from '@/core/device/supportMessenger'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { openGuide } from '../shared/openGuide'

/** Where the user finds help with a key that can't be connected, or lacks something. */
export function helpWithKey(exchange?: ExchangeRecord) {
  const exchangePage = exchange?.guide?.register_link
  return {
    handleContactUs() {
      sendEvent('api_check__contact_us_pressed')
      supportMessenger.present()
    },
    openNotionGuidePage() {
      sendEvent('api_check__guide_notion_pressed')
      openGuide(exchange)
    },
    openExchangePage: exchangePage
      ? () => {
          sendEvent('api_check__update_api_pressed')
          void openWeb(exchangePage)
        }
      : undefined,
  }
}
