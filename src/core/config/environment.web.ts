import type { Environment } from './environment'

// The page's server writes the address of the service into the page; Expo's development server can't.
const service =
  process.env.EXPO_PUBLIC_SERVICE_URL ??
  document.querySelector<HTMLMetaElement>('meta[name="quillorn-service"]')!.content

export const environment: Environment = {
  apiUrl: `${service}/v3`,
  testApiUrl: `${service}/test/v3`,
  webUrl: `${service}/web`,
  helpCentreUrl: `${service}/help`,
  messengerHelpCentreUrl: `${service}/help`,
  imageUrl: `${service}/images/`,
  translationUrl: `${service}/translate`,
  outsideUrl: `${service}/web/outside/`,
  storePageUrl: `${service}/store/apps/details`,
  appId: 'com.quillorn.app',
  highlightedBannerIds: ['highlighted'],
  uninvitedUserIds: ['3699'],
}
