import type { SampleReport } from '../reports'
import type { CastMember } from '../samplePeople'

const message = { en: 'Stick to your plan.', ko: '계획대로 차분히 가세요.' }

/** A gain today, then a loss, nothing, and next to nothing. */
const reports: SampleReport[] = [
  { balance: 63_851.2, earning: 412.36, score: 0.65, emoji: '🚀', message },
  {
    balance: 63_438.84,
    earning: -1180.2,
    score: -1.83,
    deposits: 500,
    withdraws: 1234.5,
    emoji: '🌧️',
    message,
  },
  { balance: 65_353.54, earning: 0, score: 0, emoji: '😴', message },
  { balance: 65_353.54, earning: 0.004, score: 0, deposits: 0, emoji: '🙂', message },
]

/** People to whom the app speaks unasked. */
export const people: CastMember[] = [
  {
    user: {
      id: '3600',
      name: 'AllEars',
      email: 'all-ears@example.com',
      preferences: { language: 'en' },
    },
    reports,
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
