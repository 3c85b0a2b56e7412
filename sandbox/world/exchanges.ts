import type { LanguageCode } from '../../src/i18n/languages'
import { part } from './world'

export type Exchange = {
  name: string
  displayName: string
  mark: { letters: string; colour: string }
  passPhrase: boolean
  fixedIp: boolean
  copying: boolean
  /** Its authorization page signs people in or registers their key. */
  oauth: boolean
  /** The currency that its accounts are kept in. */
  base: 'USDT' | 'KRW' | 'USD'
  /** What its entry in the catalogue lacks. */
  lacks: { ip: boolean; links: boolean; pictures: boolean; benefits: boolean }
}

// Name, display name, letters and colour of its mark, and what sets it apart.
const listed = `binance Binance BN #F0B90B fixedIp copying oauth
okex OKX OK #55585E passPhrase fixedIp copying oauth
bybit Bybit BY #F7A600 fixedIp copying
bitget Bitget BG #00A6B4 passPhrase fixedIp copying
bingx BingX BX #2A54FF fixedIp copying
upbit Upbit UP #093687 fixedIp KRW
bithumb Bithumb BT #F37321 fixedIp KRW
coinbase Coinbase CB #0052FF oauth USD
mexc MEXC MX #1972E2 copying
bitmex BitMEX BM #E5323B noBenefits
blofin BloFin BF #FF8700 passPhrase copying
kucoin KuCoin KC #23AF91 passPhrase noPictures
gateio Gate.io GT #17E6A1
korbit Korbit KB #1772F8 KRW noIp
coinone Coinone CO #2D5BFF KRW noLinks`

export const exchanges = part('exchanges', () =>
  listed.split('\n').map((line): Exchange => {
    const [name = '', displayName = '', letters = '', colour = '', ...traits] = line.split(' ')
    return {
      name,
      displayName,
      mark: { letters, colour },
      passPhrase: traits.includes('passPhrase'),
      fixedIp: traits.includes('fixedIp'),
      copying: traits.includes('copying'),
      oauth: traits.includes('oauth'),
      base: traits.includes('KRW') ? 'KRW' : traits.includes('USD') ? 'USD' : 'USDT',
      lacks: {
        ip: traits.includes('noIp'),
        links: traits.includes('noLinks'),
        pictures: traits.includes('noPictures'),
        benefits: traits.includes('noBenefits'),
      },
    }
  }),
)

const benefits = {
  en: {
    benefit: '20% off trading fees.',
    benefit_signup: '20% off fees',
    benefit_account: '20% off trading fees/10% cashback every month',
    benefit_none: 'There are no benefits for this exchange yet.',
  },
  ko: {
    benefit: '거래 수수료 20% 할인.',
    benefit_signup: '수수료 20% 할인',
    benefit_account: '거래 수수료 20% 할인/매월 10% 페이백',
    benefit_none: '이 거래소에는 아직 혜택이 없습니다.',
  },
}

/** Exchanges whose benefit reads differently; the first one is marked up. */
const ownBenefits: Record<string, Record<LanguageCode, string>> = {
  bybit: {
    en: '<tag bold=true>30% off</tag> trading fees.',
    ko: '거래 수수료 <tag bold=true>30% 할인</tag>.',
  },
  mexc: { en: 'zero maker fees.', ko: '메이커 수수료 무료.' },
}

export const exchangeRecord = (exchange: Exchange, origin: string, language: LanguageCode) => {
  const { name, displayName, lacks } = exchange
  const page = (path: string) => `${origin}/web/${language}/${path}/${name}`
  const { benefit_none, ...offered } = benefits[language]
  return {
    name,
    display_name: displayName,
    icon: `${origin}/images/exchanges/${name}.svg`,
    ip: lacks.ip ? undefined : exchange.fixedIp ? '203.0.113.17,203.0.113.42' : '203.0.113.17',
    pass_phrase: exchange.passPhrase,
    guide: {
      guide_link: lacks.links ? undefined : `${origin}/help/${language}/collections/${name}`,
      register_link: lacks.links ? undefined : page('register'),
      benefit_none,
      ...(lacks.benefits
        ? {}
        : { ...offered, benefit: ownBenefits[name]?.[language] ?? offered.benefit }),
    },
    guide_screenshot: lacks.pictures
      ? undefined
      : [1, 2, 3].map(step => ({
          image: `${origin}/images/guides/${name}-${step}-${language}.svg`,
        })),
    ref_url: exchange.copying ? page('invited') : undefined,
    oauth_link: exchange.oauth ? `${origin}/authorize/${name}/register` : undefined,
    oauth_login_link: exchange.oauth ? `${origin}/authorize/${name}/login` : undefined,
    copier_require_ip: exchange.copying && exchange.fixedIp,
    is_copybot_allowed: exchange.copying,
  }
}
