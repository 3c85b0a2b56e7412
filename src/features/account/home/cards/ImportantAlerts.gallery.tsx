/*
 * Shows AccountImportantAlerts in the gallery with fixed sample data, first with the whole list
 * and then with one alert at a time. The single looks are drawn from the same array, so a record
 * added there turns up in both places.
 */
import { Look } from '@/ui/gallery/Look'
import type { ImportantAlertRecord } from '../../shared/alerts/importantAlerts'
import { AccountImportantAlerts } from './AccountImportantAlerts'

const copy = {
  exchange: 'binance',
  copier_name: 'A key with a long name',
  leader_name: 'HarbourLeader',
}
/**
 * The extra minute keeps the date at least the given hours ahead for a minute after loading:
 * due(5) starts at 5 h 1 min.
 */
const due = (hours: number) => new Date(Date.now() + hours * 3_600_000 + 60_000).toISOString()

const alerts: ImportantAlertRecord[] = [
  { id: '1', type: 'invoice_unpaid', copy },
  { id: '2', type: 'invoice_incoming', copy, botId: '1', due: due(5) },
  { id: '3', type: 'invoice_incoming', copy: { exchange: 'okex' }, botId: '2', due: due(30) },
  { id: '4', type: 'api_inactive', exchange: 'binance' },
  { id: '5', type: 'api_expire', exchange: 'upbit' },
  { id: '6', type: 'api_permission', exchange: 'not in the catalogue' },
  { id: '7', type: 'api_binance_noIP', exchange: 'binance' },
  { id: '8', type: 'api_not_updated_pro', exchanges: ['binance', 'okex', 'bybit'] },
  { id: '9', type: 'email_connect' },
]

export const Gallery = () => (
  <>
    <Look name="all together">
      <AccountImportantAlerts alertList={alerts} />
    </Look>
    {alerts.map(alert => (
      <Look key={alert.id} name={alert.type}>
        <AccountImportantAlerts alertList={[alert]} />
      </Look>
    ))}
  </>
)
