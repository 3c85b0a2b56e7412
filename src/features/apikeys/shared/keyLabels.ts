import { getMessage, getMessageOr } from '@/i18n/getMessage'

/** What an exchange calls the two parts of a key. */
export const keyLabelsOf = (exchange: string) => ({
  publicKey: getMessageOr(
    `ApiList.ApiEditor.public.${exchange}`,
    getMessage('ApiList.ApiEditor.public.placeholder'),
  ),
  secretKey: getMessageOr(
    `ApiList.ApiEditor.private.${exchange}`,
    getMessage('ApiList.ApiEditor.private.placeholder'),
  ),
})
