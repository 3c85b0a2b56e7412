/** Where the service lives, and what else is a setting of the build. */
export type Environment = {
  apiUrl: string
  testApiUrl: string
  webUrl: string
  helpCentreUrl: string
  messengerHelpCentreUrl: string
  imageUrl: string
  /** Of a translation service; without one, no translations are offered. */
  translationUrl: string
  /** What the addresses of the service's channels outside begin with. */
  outsideUrl: string
  storePageUrl: string
  /** Under which the store has the app. */
  appId: string
  /** Of the ads that are drawn in gold. */
  highlightedBannerIds: string[]
  /** Of the accounts that are never invited to register an exchange. */
  uninvitedUserIds: string[]
}

export const environment: Environment = {
  apiUrl: process.env.EXPO_PUBLIC_API_URL ?? 'https://api.quillorn.example/v3',
  testApiUrl: process.env.EXPO_PUBLIC_TEST_API_URL ?? 'https://api-test.quillorn.example/v3',
  webUrl: process.env.EXPO_PUBLIC_WEB_URL ?? 'https://www.quillorn.example',
  helpCentreUrl: process.env.EXPO_PUBLIC_HELP_CENTRE_URL ?? 'https://help.quillorn.example',
  messengerHelpCentreUrl:
    process.env.EXPO_PUBLIC_MESSENGER_HELP_CENTRE_URL ?? 'https://quillorn.helpdesk.example',
  imageUrl: process.env.EXPO_PUBLIC_IMAGE_URL ?? 'https://images.quillorn.example/',
  translationUrl: process.env.EXPO_PUBLIC_TRANSLATION_URL ?? '',
  outsideUrl: 'https://',
  storePageUrl: 'https://play.google.com/store/apps/details',
  appId: process.env.EXPO_PUBLIC_APP_ID ?? 'com.quillorn.app',
  highlightedBannerIds: process.env.EXPO_PUBLIC_HIGHLIGHTED_BANNER_IDS?.match(/[^,]+/g) ?? [],
  uninvitedUserIds: process.env.EXPO_PUBLIC_UNINVITED_USER_IDS?.match(/[^,]+/g) ?? [],
}
