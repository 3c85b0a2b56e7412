import type { CastMember } from '../samplePeople'

const tenSeconds = 10 / 86_400

/** New accounts, which may enter a friend's referral code during their first three days. */
export const people: CastMember[] = [
  { user: { id: '3401', name: 'OneDayOld', email: 'one-day@example.com' }, age: 1 },
  {
    user: { id: '3402', name: 'AlmostThreeDays', email: 'three-days@example.com' },
    age: 3 - tenSeconds,
  },
  {
    user: {
      id: '3403',
      name: 'HasUsedACode',
      email: 'used-code@example.com',
      usedReferralCode: 'FRIEND24',
    },
    age: 1,
  },
]
