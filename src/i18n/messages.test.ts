import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import type { MessageTexts } from './defineMessages'
import { getMessage, getMessageOr, setMessageLanguage, type MessageKey } from './getMessage'
import { LANGUAGES, type LanguageCode } from './languages'
import { families } from './messages'

const messages: Record<MessageKey, MessageTexts> = Object.assign({}, ...Object.values(families))
const keys = Object.keys(messages) as MessageKey[]
const languages = LANGUAGES.map(({ code }) => code)

/** Everything that a text can say: its number chooses among its forms. With it, the parameters that it asks for. */
function read(key: MessageKey, language: LanguageCode) {
  setMessageLanguage(language)
  const asked = new Set<string>()
  const texts = [-1, 0, 1, 2].map(number => {
    const get = (_: object, name: string) => asked.add(name) && number
    return getMessage(key, new Proxy({}, { get }))
  })
  return { texts, parameters: [...asked].sort() }
}

const emptyOnPurpose = [
  // Nobody has been asked yet.
  'en constants.ads_msg_enabled_-1',
  'ko constants.ads_msg_enabled_-1',
  'en constants.ads_msg_night_enabled_-1',
  'ko constants.ads_msg_night_enabled_-1',
  // Only the Korean text has a note here, and a first half before the link.
  'en components.ExplanationModal.guides.AdjustProfitRateCalculationContainer.extra',
  'en Copybot.Copybot.loss.policy.part.one',
]

test('no text is missing', () => {
  const empty = languages.flatMap(language =>
    keys.filter(key => messages[key][language] === '').map(key => `${language} ${key}`),
  )
  expect(empty.sort()).toEqual(emptyOnPurpose.sort())
})

const attribute =
  'bold=true|underline=true|color=(?:primary|gray|red|blue|white)' +
  '|link=(?:serviceRule|privacy|binance|okex|channelTalk|copyTrading|leaderboard|snsShare)'
const element = new RegExp(`<tag(?: (?:${attribute}))+ ?>(?![^<]*\\w=)[^<\\n]+</tag>`, 'g')

test.each(languages)('every text in %s is read to its end, markup included', language => {
  const broken = keys.filter(key => {
    const { length: opened } = messages[key][language].split('{')
    const { length: closed } = messages[key][language].split('}')
    const { texts } = read(key, language)
    return opened !== closed || texts.some(text => /[{}<]|TODO/.test(text.replace(element, '')))
  })
  // Its braces belong to the characters that a password may hold.
  expect(broken).toEqual(['Auth.SettingPassword.password.secure.wrong'])
})

test('both languages ask for the same parameters', () => {
  const different = keys.filter(
    key => String(read(key, 'en').parameters) !== String(read(key, 'ko').parameters),
  )
  expect(different.sort()).toEqual([
    // The Korean sentence names the field, the exchange or the benefit, the English one doesn't.
    'ApiList.ApiCheck.success.pro.ip.register.text',
    'ApiList.ApiEditor.private.error.text',
    'ApiList.ApiEditor.public.error.text',
    'ApiList.ApiEditor.register.benefit.text.extraBenefit',
    // The words that English chooses here are always the same in Korean.
    'ApiList.ApiEditor.register.benefit.text.suffix',
    'ApiList.ApiListItem.see.guide',
    'Profile.ProfileHeaderContainer.subscriber',
  ])
})

test('the date formatter knows every token, and Korean dates hold no English month', () => {
  const patterns = keys.filter(
    key =>
      (/format\d?$/i.test(key) || key === 'Account.Account.support.version.update.time') &&
      key !== 'Rank.DailyReport.date.format',
  )
  const wrong = patterns.filter(
    key =>
      !/^(yyyy|yy|MMM|MM|dd|HH:mm|[^A-Za-z])+$/.test(messages[key].en) ||
      !/^(yyyy|yy|MM|dd|HH:mm|[^A-Za-z])+$/.test(messages[key].ko),
  )
  expect(patterns).not.toEqual([])
  expect(wrong).toEqual([])
})

test.each(languages)('texts that code tells apart differ in %s', language => {
  setMessageLanguage(language)
  const invoice = 'Copybot.Copybot.header.invoice'
  expect(getMessage(`${invoice}.pay.completed`)).not.toBe(getMessage(`${invoice}.generating`))
  const item = 'CopyTrading.Trading.ListItem'
  expect(getMessage(`${item}.pendingInvoice`)).not.toBe(getMessage(`${item}.invoice.completed`))
  // The word to type before an account is deleted.
  const step = 'SettingsAccount.DeleteAccountModal.step2'
  expect(getMessage(`${step}.desc`)).toContain('"DELETE"')
  expect(getMessage(`${step}.textinput.placeholder`)).toContain('"DELETE"')
})

test('no key stands twice, each stands in its family, and the table holds them all', () => {
  const strangers = Object.entries(families).flatMap(([family, table]) =>
    Object.keys(table).filter(key => !key.startsWith(`${family}.`)),
  )
  expect(strangers).toEqual([])

  const folder = join(__dirname, 'messages')
  const files = readdirSync(folder).filter(file => file !== 'index.ts')
  const found = files.flatMap(file =>
    Object.values<object>(jest.requireActual(join(folder, file))).flatMap(Object.keys),
  )
  expect(found.sort()).toEqual([...keys].sort())
})

const keyedExchanges =
  'binance bingx bitget bithumb bitmex bybit ftx ftx_us mexc okex phemex upbit woo'
const leaderExchanges = 'binance bithumb bybit bitmex upbit'

// Keys that code puts together: what they begin with, the values that follow, and what ends them.
test.each([
  ['navigation.Main.', 'leaderboard community copyTrading profile account'],
  ['constants.post_visibility.', '0 1'],
  ['constants.privacy_', '0 1 2 3'],
  ['constants.ads_msg_enabled_', '0 1'],
  ['constants.ads_msg_night_enabled_', '0 1'],
  ['error.code.', '5000'],
  ['Common.text.badge.', 'live soon ended'],
  ['Leaderboard.tab.', 'my hot copy league all'],
  ['Leaderboard.title.', 'home my hot copy league all'],
  ['Rank.LeagueListItem.league.days.', 'left to'],
  ['Rank.LeagueListItem.league.hours.', 'left to'],
  ['News.Announcements.tags.', 'new important', '.title'],
  ['News.Announcements.categories.', 'announcement event media others', '.title'],
  ['Lounge.Lounge.event.item.', 'live soon ended', '.title'],
  ['Earning.page.', 'daily monthly', '.empty.text'],
  ['LeaderCreate.ApiKeyCard.requirements.', leaderExchanges],
  ['LeaderCreate.CopyLeaderReview.review.requirements.', leaderExchanges],
  ['Auth.CodeConfirm.', 'login set reset register', '.info'],
  ['ApiList.ApiBottom.ApiEdit.public.', keyedExchanges],
  ['ApiList.ApiBottom.ApiEdit.private.', keyedExchanges],
  ['ApiList.ApiEditor.public.', `${keyedExchanges} placeholder`],
  ['ApiList.ApiEditor.private.', `${keyedExchanges} placeholder`],
  [
    'ApiCreate.manual.guide.management.',
    'binance bingx bithumb bybit bitmex mexc okex phemex upbit woo default',
  ],
  ['ApiCreate.manual.guide.key.paste.', 'binance bingx default'],
  ['ApiList.ApiCheck.title.', 'loading error success'],
])('%s goes on with %s', (beginning, values, ending = '') => {
  const missing = values.split(' ').filter(value => !getMessageOr(beginning + value + ending))
  expect(missing).toEqual([])
})
