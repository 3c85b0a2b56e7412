import { successOnly } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { meOf, reloadMe } from '@/core/session/useMe'
import { apiPostEditProfile } from '@/features/profile/api/editing'

const SAVING = 'save referral code'
export const useIsReferralCodeUnderWay = () => useIsUnderWay(SAVING)

/** Says who brought the user. That can be said once. */
export const saveReferralCode = (code: string, tell?: (failure: unknown) => void) =>
  sendOnce({
    what: SAVING,
    call: () => successOnly(apiPostEditProfile({ promo_code: code })),
    look: async userId => (await askOnce(meOf(userId)))?.used_referral_code === code,
    apply: reloadMe,
    tell,
  })
