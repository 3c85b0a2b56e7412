import { sampleReports } from '../sampleNotifications'
import type { CastMember } from '../samplePeople'

/** People to whom the app speaks unasked. */
export const people: CastMember[] = [
  {
    user: {
      id: '3600',
      name: 'AllEars',
      email: 'all-ears@example.com',
      preferences: { language: 'en' },
    },
    reports: sampleReports.slice(0, 2),
  },
  {
    user: { id: '3601', name: 'FriendInDebt', email: 'friend-in-debt@example.com' },
    keys: [{ exchange: 'binance', balance: 2_000 }],
    bots: [
      {
        started: 40,
        ended: 2,
        earning: 300,
        invoices: [
          { profit: 100, made: 9, payer: '3600' },
          { profit: 80, made: 2, payer: '3600' },
          { profit: 120, made: 16, payer: '3600' },
        ],
      },
    ],
  },
  { user: { id: '3602', name: 'MessageReader', email: 'messages@example.com' } },
  // The browser build asks these two for a rating.
  { user: { id: '3603', name: 'AskedToRate', email: 'rating@example.com' } },
  { user: { id: '3604', name: 'AskedAsWell', email: 'rating2@example.com' } },
  // Left out of invitations by the build's own list.
  { user: { id: '3699', name: 'NeverInvited', email: 'uninvited@example.com' } },
]
