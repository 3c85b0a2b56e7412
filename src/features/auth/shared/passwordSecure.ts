import {
  PASSWORD_CHAR_EXP,
  PASSWORD_CHECK_MEDIUM_EXP,
  PASSWORD_CHECK_STRONG_EXP,
  PASSWORD_CHECK_WEEK_EXP,
} from '@/core/config/constants'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'

export const MIN_PASSWORD_LENGTH = 8

/** How hard a password is to guess. */
export enum PasswordSecureTypes {
  NONE = 'none',
  WEAK = 'weak',
  MEDIUM = 'medium',
  STRONG = 'strong',
}

export function checkPasswordSecure(password: string) {
  if (PASSWORD_CHECK_STRONG_EXP.test(password)) return PasswordSecureTypes.STRONG
  if (PASSWORD_CHECK_MEDIUM_EXP.test(password)) return PasswordSecureTypes.MEDIUM
  if (PASSWORD_CHECK_WEEK_EXP.test(password)) return PasswordSecureTypes.WEAK
  return PasswordSecureTypes.NONE
}

export const hasWrongCharacter = (password: string) => !PASSWORD_CHAR_EXP.test(password)

const looks = {
  [PasswordSecureTypes.NONE]: { progress: 0, bar: 'Gray08', text: 'Gray02', key: 'none' },
  [PasswordSecureTypes.WEAK]: { progress: 0.3, bar: 'Red', text: 'Red', key: 'week' },
  [PasswordSecureTypes.MEDIUM]: { progress: 0.7, bar: 'Blue', text: 'Blue', key: 'medium' },
  [PasswordSecureTypes.STRONG]: { progress: 1, bar: 'Primary', text: 'Primary', key: 'strong' },
} as const

/** How a grade is shown. */
export function usePasswordSecure(level: PasswordSecureTypes) {
  const { colors } = useAppTheme()
  const { progress, bar, text, key } = looks[level]
  return {
    progress,
    progressStyle: colors[bar],
    passwordCheckStyle: colors[text],
    passwordCheckText: getMessage(`Auth.SettingPassword.password.secure.${key}`),
  }
}
