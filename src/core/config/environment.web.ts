import type { Environment } from './environment'

// The page's server writes the address of the service into the page; a page served by Expo's own
// development server has the default one.
const service =
  document.querySelector<HTMLMetaElement>('meta[name="quillorn-service"]')?.content ||
  'http://localhost:4100'

export const environment: Environment = {
  apiUrl: `${service}/v3`,
  testApiUrl: `${service}/v3`,
  webUrl: `${service}/web`,
  helpCentreUrl: `${service}/help`,
  messengerHelpCentreUrl: `${service}/help/en`,
  imageUrl: `${service}/images/`,
  storePageUrl: `${service}/store/apps/details`,
}
