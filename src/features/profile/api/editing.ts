import { apiPost } from '@/core/http/api'

export type ProfileChange = {
  name?: string
  status?: string
  thumbnail?: string
  email?: string
  email_code?: string
  phone?: string
  phone_code?: string
  promo_code?: string
}

export const apiPostEditProfile = (change: ProfileChange) =>
  apiPost<{ success: boolean }>('/edit', change)

export const apiPostEditLocalNickname = (change: { language: string; nickname: string }) =>
  apiPost<{ success?: boolean }>('/edit_nickname', change)

/** An account without a password yet sends an empty old one. */
export const apiPostEditPassword = (change: { old: string; new: string }) =>
  apiPost<{ success: boolean }>('/edit/password', change)

// A profile holds its flags by the addresses of their pictures.
export const apiAddFlag = (flag: string) =>
  apiPost<{ success?: boolean }>('/flag/add', { flag_url: flag })

export const apiReplaceFlag = (oldFlag: string, flag: string) =>
  apiPost<{ success?: boolean }>('/flag/replace', { old_flag_url: oldFlag, flag_url: flag })

export const apiRemoveFlag = (flag: string) =>
  apiPost<{ success?: boolean }>('/flag/remove', { flag_url: flag })
