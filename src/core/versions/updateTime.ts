import { formatDate, formattedUTCOffset } from '@/core/display/dates'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'

/** When the running update was made; empty where the app runs as it was installed. Only Korean readers are sure to be in one time zone. */
export const updateTime = (createdAt?: Date) =>
  (currentLanguageCode() === 'ko' ? formatDate : formattedUTCOffset)(
    createdAt,
    getMessage('Account.Account.support.version.update.time'),
  )
