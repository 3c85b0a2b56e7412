/*
 * Looks up the widget's native module once, when this is first imported, and falls back to an
 * object with the same methods where there is none. Callers can therefore use any method without
 * asking first whether the module is present.
 */
import { requireOptionalNativeModule } from 'expo'

/** The home-screen widget's native side. */
export type QorWidgetModule = {
  requestPinWidget: () => Promise<boolean>
  getCountWidgets: () => number
  setUserIdForWidget: (widgetId: string, userId: string) => unknown
  setDetailBalance: (isDetailed: boolean) => unknown
  setCurrencyForWidget: (symbol: string) => unknown
  setWidgetTheme: (theme?: string) => unknown
  setLanguageCodeForWidget: (code: string) => unknown
  setLoginAccounts: (accounts: string) => unknown
  /** Where the widget loads its figures. */
  setServerForWidget: (address: string) => unknown
}

const nothing = () => {}

/** What an installation without the native widget answers. */
const noWidget: QorWidgetModule = {
  // Resolves instead of rejecting, so addWidgetToHomeScreen sends its fail event here and not the
  // error one.
  requestPinWidget: async () => false,
  getCountWidgets: () => 0,
  setUserIdForWidget: nothing,
  setDetailBalance: nothing,
  setCurrencyForWidget: nothing,
  setWidgetTheme: nothing,
  setLanguageCodeForWidget: nothing,
  setLoginAccounts: nothing,
  setServerForWidget: nothing,
}

export const widget = requireOptionalNativeModule<QorWidgetModule>('QorWidget') ?? noWidget
