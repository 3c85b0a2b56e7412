import { successOnly, type About } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { meOf, reloadMe } from '@/core/session/useMe'
import { apiPostEditProfile } from '@/features/profile/api/editing'
import { getMessage } from '@/i18n/getMessage'

const SAVING = 'save referral code'
export const useIsReferralCodeUnderWay = () => useIsUnderWay(SAVING)

/** Says who brought the user. That can be said once. */
export const saveReferralCode = (code: string, tell?: (failure: unknown, about?: About) => void) =>
  sendOnce({
    what: SAVING,
    // The user may be about to pay by then.
    about: {
      name: getMessage('Referral.InputReferralModal.title'),
      place: getMessage('Referral.ReferralList.title'),
    },
    call: () => successOnly(apiPostEditProfile({ promo_code: code })),
    look: async userId => (await askOnce(meOf(userId)))?.used_referral_code === code,
    mayBeLate: true,
    apply: reloadMe,
    tell,
  })
