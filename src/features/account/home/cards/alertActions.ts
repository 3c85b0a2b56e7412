/*
 * Gives an important alert its button text and carries out the press on that button. Both are
 * chosen by the alert's type: the text through a key built from ALERT_TEXTS, the destination
 * through the switch in actOn.
 */
import { MainTabs, SCREEN } from '@/app/routes'
import { getExchange } from '@/core/exchanges/exchanges'
import { openWeb } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import type { ImportantAlertKind, ImportantAlertRecord } from '../../shared/alerts/importantAlerts'

/** Stands in the keys of an alert's texts. */
export const ALERT_TEXTS = {
  invoice_unpaid: 'invoice.unpaid',
  invoice_incoming: 'invoice.incoming',
  api_inactive: 'api.inactive',
  api_expire: 'api.expire',
  api_permission: 'api.permission',
  api_binance_noIP: 'api.binance.noIP',
  api_not_updated_pro: 'api.not.pro.ip',
  email_connect: 'email.connect',
} as const satisfies Record<ImportantAlertKind, string>

/**
 * For api_not_updated_pro the key becomes Account.ImportantAlert.api.not.pro.ip.button.
 */
export const actionText = ({ type }: ImportantAlertRecord) =>
  getMessage(`Account.ImportantAlert.${ALERT_TEXTS[type]}.button`)

/** The guide may be an article of the help centre or any other page. */
function openGuide(exchange: string) {
  // An exchange that getExchange doesn't find, or one without a guide link, ends at the list of
  // keys instead.
  const guide = getExchange(exchange)?.guide?.guide_link
  if (guide) void openWeb(guide)
  else navigate(SCREEN.ApiList)
}

/** Leads to where the user can do something about it. */
export function actOn(alert: ImportantAlertRecord) {
  sendEvent('account__important_alert_action_box_pressed', { type: alert.type })
  switch (alert.type) {
    case 'invoice_unpaid':
      return navigate(SCREEN.InvoiceList)
    case 'invoice_incoming':
      // With initial set to false the tab keeps its own first screen beneath Copybot, so going
      // back has somewhere to lead.
      return navigate(MainTabs.CopyTrading, {
        screen: SCREEN.Copybot,
        params: { id: alert.botId },
        initial: false,
      })
    case 'api_inactive':
    case 'api_not_updated_pro':
      return navigate(SCREEN.ApiList)
    case 'email_connect':
      return navigate(SCREEN.SettingsChangeEmail, { nextRoute: SCREEN.SettingsChangePassword })
    // Left here are api_expire, api_permission and api_binance_noIP, which all carry an exchange.
    default:
      return openGuide(alert.exchange)
  }
}
