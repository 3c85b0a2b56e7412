import type { CastMember } from '../samplePeople'

/** People whose alarms the service refuses something, and one whose alarm the app can't read. */
export const people: CastMember[] = [
  {
    user: { id: '3100', name: 'HundredAlarms', email: 'alarms@example.com' },
    alarms: Array.from({ length: 100 }, (_, index) => ({
      exchange: 'binance',
      symbol: 'BTCUSDT',
      action: 'above',
      price: 95_000 + index * 250,
    })),
  },
  {
    user: { id: '3101', name: 'StuckAlarms', email: 'stuck-alarms@example.com' },
    alarms: [
      {
        exchange: 'binance',
        symbol: 'BTCUSDT',
        action: 'above',
        price: 100_000,
        refuses: 'switching',
      },
      {
        exchange: 'binance',
        symbol: 'ETHUSDT',
        action: 'below',
        price: 2_500,
        refuses: 'deleting',
      },
    ],
  },
  {
    user: { id: '3102', name: 'OldAlarm', email: 'old-alarm@example.com' },
    alarms: [
      { exchange: 'oldmarket', symbol: 'SOLUSDT', action: 'crosses', price: 150, rang: 45.17 },
    ],
  },
]
