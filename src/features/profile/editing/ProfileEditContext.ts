/*
 * Carries the form and its setters to the sections of the page; without a provider the value is
 * undefined, which each reader has to allow for.
 */
import { createContext } from 'react'
import type { ProfileForm } from './saveProfile'

type ProfileEdit = ProfileForm & {
  setNickname: (nickname: string) => void
  setLocalNickname: (nickname: string) => void
  setSelectedFlag: (flag: string) => void
  setStatus: (status: string) => void
}

/** The form, for its sections. */
export const ProfileEditContext = createContext<ProfileEdit | undefined>(undefined)
