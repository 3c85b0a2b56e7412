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
bitmex BitMEX BM #E5323B
blofin BloFin BF #FF8700 passPhrase copying
kucoin KuCoin KC #23AF91 passPhrase
gateio Gate.io GT #17E6A1
korbit Korbit KB #1772F8 KRW
coinone Coinone CO #2D5BFF KRW`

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
    }
  }),
)

const benefits = {
  en: {
    benefit: 'Sign up through Quillorn and pay lower trading fees.',
    benefit_signup: '20% off fees',
    benefit_account: '20% off trading fees/10% cashback every month',
    benefit_none: 'There are no benefits for this exchange yet.',
  },
  ko: {
    benefit: '퀼론을 통해 가입하면 거래 수수료가 할인됩니다.',
    benefit_signup: '수수료 20% 할인',
    benefit_account: '거래 수수료 20% 할인/매월 10% 페이백',
    benefit_none: '이 거래소에는 아직 혜택이 없습니다.',
  },
}

export const exchangeRecord = (exchange: Exchange, origin: string, language: LanguageCode) => {
  const { name, displayName } = exchange
  const page = (path: string) => `${origin}/web/${language}/${path}/${name}`
  return {
    name,
    display_name: displayName,
    icon: `${origin}/images/exchanges/${name}.svg`,
    ip: exchange.fixedIp ? '203.0.113.17,203.0.113.42' : '203.0.113.17',
    pass_phrase: exchange.passPhrase,
    guide: {
      guide_link: `${origin}/help/${language}/collections/${name}`,
      register_link: page('register'),
      ...benefits[language],
    },
    guide_screenshot: [1, 2, 3].map(step => ({
      image: `${origin}/images/guides/${name}-${step}.svg`,
    })),
    ref_url: exchange.copying ? page('invited') : undefined,
    oauth_link: exchange.oauth ? `${origin}/authorize/${name}/register` : undefined,
    oauth_login_link: exchange.oauth ? `${origin}/authorize/${name}/login` : undefined,
    copier_require_ip: exchange.copying && exchange.fixedIp,
    is_copybot_allowed: exchange.copying,
  }
}
