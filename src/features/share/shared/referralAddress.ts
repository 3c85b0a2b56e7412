import { PUBLIC_WEB_URL } from '@/core/config/constants'

/** The web site's log-in page with the user's referral code; a card's codes lead there in every language. */
export const referralAddress = (code: string) =>
  `${PUBLIC_WEB_URL}/ko/login?referral=${encodeURIComponent(code)}`
