/*
 * Builds, once when the module loads, the addresses that the app points its users to. Those of the
 * service and its help centre come from `environment`, so a build's settings move them together,
 * while the exchanges' sites and the support mailbox are fixed. Channels outside begin with
 * `outsideUrl`, which is a bare scheme on a phone but a path of the service on the web.
 */
import { environment } from './environment'

/**
 * The path brings its own slash, so `helpCentreUrl` must not end in one: `rank-visibility` becomes
 * `/en/articles/rank-visibility` below it.
 */
const article = (id: string) => `${environment.helpCentreUrl}/en/articles/${id}`

/** Addresses that texts and screens name: the service's own pages, its help centre and its support. */
export const serviceLinks = {
  web: environment.webUrl,
  helpCentre: environment.helpCentreUrl,
  messengerHelpCentre: environment.messengerHelpCentreUrl,
  copyTradingGuides: `${environment.helpCentreUrl}/en/collections/copy-trading`,
  apiKeyGuides: `${environment.helpCentreUrl}/en/collections/api-keys`,
  proIpGuides: `${environment.helpCentreUrl}/en/collections/pro-ips`,
  rankVisibilityArticle: article('rank-visibility'),
  /** One for each question of the guide, in their order. */
  copyTradingArticles: [
    article('what-is-copy-trading'),
    article('start-copy-trading'),
    article('copy-trading-exchanges'),
    article('copy-trading-exchange-rules'),
  ],
  copyLeadingArticles: [
    article('become-a-copy-leader'),
    article('copy-leading-incentives'),
    article('copy-leading-payments'),
    article('unpaid-copy-trading-invoices'),
    article('deleted-api-keys-of-copy-leaders'),
    article('stop-copy-leading'),
    article('copy-leading-without-profit'),
  ],
  binance: 'https://www.binance.com',
  okx: 'https://www.okx.com',
  supportEmail: 'support@quillorn.example',
  x: `${environment.outsideUrl}x.example/quillorn`,
  telegram: {
    en: `${environment.outsideUrl}telegram.example/quillorn`,
    ko: `${environment.outsideUrl}telegram.example/quillorn-ko`,
  },
  discord: `${environment.outsideUrl}discord.example/quillorn`,
  businessInquiry: {
    en: `${environment.outsideUrl}forms.example/quillorn-business-en`,
    ko: `${environment.outsideUrl}forms.example/quillorn-business-ko`,
  },
}
