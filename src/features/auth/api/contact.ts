import { apiPost } from '@/core/http/api'

/** The service mails a code to an address that nobody else has. */
export const apiConfirmEmail = (email: string) =>
  apiPost<{ success: boolean; user_exists?: boolean }>('/confirm/email', { email })

export const apiConfirmPhone = (phone: string) =>
  apiPost<{ success: boolean }>('/confirm/phone', { phone })
