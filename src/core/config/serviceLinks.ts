import { environment } from './environment'

/** Addresses that texts and screens name: the service's own pages, its help centre and its support. */
export const serviceLinks = {
  web: environment.webUrl,
  helpCentre: environment.helpCentreUrl,
  messengerHelpCentre: environment.messengerHelpCentreUrl,
  copyTradingGuides: `${environment.helpCentreUrl}/en/collections/copy-trading`,
  apiKeyGuides: `${environment.helpCentreUrl}/en/collections/api-keys`,
  proIpGuides: `${environment.helpCentreUrl}/en/collections/pro-ips`,
  rankVisibilityArticle: `${environment.helpCentreUrl}/en/articles/rank-visibility`,
  binance: 'https://www.binance.com',
  okx: 'https://www.okx.com',
  supportEmail: 'support@quillorn.example',
  x: 'https://x.example/quillorn',
  telegram: {
    en: 'https://telegram.example/quillorn',
    ko: 'https://telegram.example/quillorn-ko',
  },
  discord: 'https://discord.example/quillorn',
  businessInquiry: {
    en: 'https://forms.example/quillorn-business-en',
    ko: 'https://forms.example/quillorn-business-ko',
  },
}
