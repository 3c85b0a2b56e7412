import { standIn } from '../device/standIn'
import { trace } from '../device/trace'
import type { QorWidgetModule } from './nativeWidget'

const told =
  (call: keyof QorWidgetModule) =>
  (...values: unknown[]) =>
    trace.add('widget', call, ...values)

/** A browser has no home screen: what the widget would be told can be read in the trace. */
export const widget: QorWidgetModule = {
  requestPinWidget: async () => standIn.get('pinsWidget'),
  getCountWidgets: () => standIn.get('widgetCount'),
  setUserIdForWidget: told('setUserIdForWidget'),
  setDetailBalance: told('setDetailBalance'),
  setCurrencyForWidget: told('setCurrencyForWidget'),
  setWidgetTheme: told('setWidgetTheme'),
  setLanguageCodeForWidget: told('setLanguageCodeForWidget'),
  setServerForWidget: told('setServerForWidget'),
  // As a record, whose access tokens the trace masks.
  setLoginAccounts: accounts => trace.add('widget', 'setLoginAccounts', JSON.parse(accounts)),
}
