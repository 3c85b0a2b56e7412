import { sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { widget, type QorWidgetModule } from './nativeWidget'

/** Asks the launcher to place a widget; true once it has. */
export async function addWidgetToHomeScreen() {
  try {
    const isAdded = await widget.requestPinWidget()
    sendEventProcess(`profile_mine__add_widget_${isAdded ? 'success' : 'fail'}`)
    return isAdded
  } catch (error) {
    sendEventError('profile_mine__add_widget_err', { error: String(error) })
    return false
  }
}

export const getCountWidgetsAndroid = () => widget.getCountWidgets()

// The three after the first are kept for the widget that the first has named.
export const setUserIdForWidget: QorWidgetModule['setUserIdForWidget'] = (widgetId, userId) =>
  widget.setUserIdForWidget(widgetId, userId)
export const setDetailBalance = (isDetailed: boolean) => widget.setDetailBalance(isDetailed)
export const setCurrencyForWidget = (symbol: string) => widget.setCurrencyForWidget(symbol)
export const setWidgetTheme = (theme?: string) => widget.setWidgetTheme(theme)

export const setLanguageCodeForWidget = (code: string) => widget.setLanguageCodeForWidget(code)
export const setLoginAccounts = (accounts: string) => widget.setLoginAccounts(accounts)
export const setServerForWidget = (address: string) => widget.setServerForWidget(address)
