import { readFile } from 'node:fs/promises'
import path from 'node:path'
import type { LanguageCode } from '../src/i18n/languages'
import { campaigns } from './world/campaigns'
import { coins } from './world/coins'
import { currencies } from './world/currencies'
import { eventPicture } from './world/events'
import { exchanges } from './world/exchanges'
import type { ChartShape } from './world/texts/postText'
import { randomFrom, type World } from './world/world'

export const hueOf = (text: string) =>
  [...text].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) % 360, 7)

/** A drawing of a package, or nothing. */
const packageFile = (name: string) =>
  readFile(path.join(__dirname, '../node_modules', name), 'utf8').catch(() => undefined)

async function sign(name: string, transform: string, opacity: number) {
  const icon = await packageFile(`@phosphor-icons/core/assets/fill/${name}-fill.svg`)
  const [shape] = /<path.*\/>/.exec(icon ?? '') ?? ['']
  return `<g fill="#fff" opacity="${opacity}" transform="${transform}">${shape}</g>`
}

const frame = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`

const ground = (from: string, to: string) =>
  `<defs><linearGradient id="ground" x2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/>` +
  '</linearGradient></defs><rect width="100%" height="100%" fill="url(#ground)"/>'

/** From green over blue to violet. */
function coolGround(name: string) {
  // Things whose names differ in a number alone don't look alike.
  const hue = 155 + ((hueOf(name) * 31) % 110)
  return ground(`hsl(${hue} 55% 20%)`, `hsl(${hue + 30} 60% 38%)`)
}

const drawLeagueIcon = async (id: string) =>
  frame(64, 64, coolGround(id) + (await sign('trophy', 'translate(12 12) scale(.156)', 1)))

/** Lies behind white text, so its right side alone has something to see. */
const drawLeagueBanner = async (id: string) =>
  frame(
    1080,
    540,
    coolGround(id) +
      `<circle cx="900" cy="250" r="330" fill="#fff" opacity=".05"/>` +
      (await sign('trophy', 'translate(640 40) scale(1.9)', 0.14)),
  )

/** Pictures with words are named after their language, too. */
function inLanguage(name: string) {
  const [, id = name, language = 'en'] = /^(.*)-(en|ko)$/.exec(name) ?? []
  return { id, language: language as LanguageCode }
}

const eventSigns: Record<string, string> = {
  fees: 'percent',
  suggested: 'compass',
  thanks: 'users-three',
}

/**
 * A banner lies on the event's colours where there are any; a card is higher, and has its ground with it. Without a
 * language there are no words.
 */
async function drawEvent(name: string, isCard = false) {
  const { id, language } = inLanguage(name)
  const event = eventPicture(id, language)
  if (!event) return undefined
  const { title, colours } = event
  const [first, last = first] = colours
  const hasColours = first !== undefined && last !== undefined
  const ownGround = !hasColours ? coolGround(id) : isCard ? ground(first, last) : ''
  const height = isCard ? 497 : 270
  const middle = height / 2
  return frame(
    1080,
    height,
    ownGround +
      `<circle cx="890" cy="${middle}" r="190" fill="#fff" opacity=".07"/>` +
      (await sign(eventSigns[id] ?? 'trophy', `translate(805 ${middle - 85}) scale(.66)`, 0.95)) +
      `<text x="64" y="${middle + 23}" font-family="sans-serif" font-size="60" font-weight="700" fill="#fff">${name === id ? '' : title}</text>`,
  )
}

const newsSigns = 'newspaper chart-line-up bank coins globe-hemisphere-west scales lightning'.split(
  ' ',
)

/** Of a picture that comes with a post, only the middle is seen in places. */
const drawNews = async (name: string) =>
  frame(
    320,
    176,
    coolGround(name) +
      (await sign(newsSigns[hueOf(name) % newsSigns.length]!, 'translate(104 32) scale(.44)', 0.8)),
  )

/** A whole picture, with its words. */
const drawCampaign = async (name: string, world: World) => {
  const { id, language } = inLanguage(name)
  const campaign = campaigns(world).find(open => open.id === id)
  return (
    campaign &&
    frame(
      1200,
      720,
      coolGround(id) +
        `<circle cx="980" cy="560" r="330" fill="#fff" opacity=".08"/>` +
        (await sign('trophy', 'translate(760 330) scale(1.4)', 0.9)) +
        `<text x="90" y="200" font-family="sans-serif" font-size="84" font-weight="700" fill="#fff">${campaign.name[language]}</text>` +
        `<text x="90" y="290" font-family="sans-serif" font-size="44" fill="#fff" opacity=".85">${campaign.line[language]}</text>`,
    )
  )
}

const drawMark = (letters: string, colour: string, radius: number) =>
  frame(
    32,
    32,
    `<rect width="32" height="32" rx="${radius}" fill="${colour}"/>` +
      `<text x="16" y="21.5" fill="#fff" font-family="sans-serif" font-size="${letters.length > 1 ? 13 : 17}" font-weight="700" text-anchor="middle">${letters}</text>`,
  )

const drawExchange = (world: World, name: string) => {
  const exchange = exchanges(world).find(listed => listed.name === name)
  return exchange && drawMark(exchange.mark.letters, exchange.mark.colour, 8)
}

/** What the package calls a logo where that isn't the coin's symbol; the two dogs have no ground of their own. */
const logoNames: Record<string, string> = {
  arb: 'arbitrum-one-background',
  bonk: 'bonk',
  doge: 'doge',
  render: 'rndr-background',
}

type Logos = Partial<Record<string, { body: string }>>

async function readLogos(): Promise<Logos> {
  const set = await packageFile('@iconify-json/token-branded/icons.json')
  return set ? (JSON.parse(set) as { icons: Logos }).icons : {}
}

let logos: Promise<Logos> | undefined

/** A coin's own logo where the package has it, else its first letter; of other money its sign. */
async function drawCoin(name: string, world: World) {
  logos ??= readLogos()
  const logo = (await logos)[logoNames[name] ?? `${name}-background`]
  if (logo)
    return frame(
      24,
      24,
      `<clipPath id="coin"><circle cx="12" cy="12" r="12"/></clipPath>` +
        `<g clip-path="url(#coin)"><rect width="24" height="24" fill="#c2a633"/>${logo.body}</g>`,
    )
  const money = currencies(world).find(({ symbol }) => symbol.toLowerCase() === name)
  const letter = money?.unicode ?? name.slice(0, 1).toUpperCase()
  return drawMark(letter, `hsl(${hueOf(name)} 55% 45%)`, 16)
}

const guideWords = {
  en: 'API Management|Create API key|Copy|API key|Secret key|Passphrase|Read|Trade|Withdraw',
  ko: 'API 관리|API 키 생성|복사|API 키|Secret 키|패스프레이즈|읽기|거래|출금',
}

/** An exchange's page where a key is made: first the button for it, then its permissions, then the key itself. */
function drawGuide(name: string, world: World) {
  const { id, language } = inLanguage(name)
  const [exchangeName, step] = id.split('-')
  const exchange = exchanges(world).find(listed => listed.name === exchangeName)
  const [title, create, copy, key, secret, passPhrase, ...permissions] =
    guideWords[language].split('|')
  const text = (x: number, words = '', look = '') => `<text x="${x}" y="31" ${look}>${words}</text>`
  const box = (fill: string) =>
    `<rect x="392" y="12" width="24" height="24" rx="5" fill="${fill}" stroke="#8a94a0"/><path d="M398 24l5 5 9-10" fill="none" stroke="#fff" stroke-width="3"/>`
  const rows = [
    [
      '<rect width="432" height="48" rx="8"/>' +
        text(216, create, 'fill="#fff" font-weight="700" text-anchor="middle"'),
    ],
    permissions.map((words, place) => text(16, words) + box(place < 2 ? '#0a8f6a' : '#fff')),
    [key, secret, ...(exchange?.passPhrase ? [passPhrase] : [])].map(
      (words, place) =>
        text(16, words) +
        text(146, `${['w8Rk2TqL', 'Hn5vYc3e', ''][place]}••••••••`, 'fill="#5c6670"') +
        text(416, copy, 'fill="#0a8f6a" font-weight="700" text-anchor="end"'),
    ),
  ][Number(step) - 1]
  if (!exchange || !rows) return undefined
  const { displayName, mark } = exchange
  return frame(
    480,
    300,
    `<rect width="480" height="300" fill="#fff"/><rect width="480" height="14" fill="${mark.colour}"/>` +
      `<g font-family="sans-serif" font-size="19" fill="#1f2630"><text x="24" y="52" font-size="26" font-weight="700">${displayName}</text>` +
      `<text x="24" y="92">${title}</text>` +
      rows
        .map(
          (row, place) =>
            `<g transform="translate(24 ${116 + place * 58})"><rect width="432" height="48" rx="8" fill="#eceff3"/>${row}</g>`,
        )
        .join('') +
      '</g>',
  )
}

type Shape = {
  /** How long a candle lasts. */
  interval: string
  /** Where the price stood at some parts of the chart, from its bottom (0) to its top (1). */
  way: [part: number, level: number][]
  /** What the price has to get over, drawn as a line. */
  resistance?: number
}

const shapes: Record<ChartShape, Shape> = {
  range: {
    interval: '4h',
    way: [
      [0, 0.34],
      [0.16, 0.8],
      [0.3, 0.44],
      [0.37, 0.56],
      [0.5, 0.2],
      [0.67, 0.79],
      [0.8, 0.47],
      [0.86, 0.58],
      [1, 0.79],
    ],
    resistance: 0.84,
  },
  spike: {
    interval: '1m',
    way: [
      [0, 0.25],
      [0.45, 0.36],
      [1, 0.3],
    ],
  },
  breakout: {
    interval: '4h',
    way: [
      [0, 0.3],
      [0.2, 0.38],
      [0.44, 0.18],
      [0.66, 0.37],
      [0.77, 0.28],
      [1, 0.82],
    ],
    resistance: 0.44,
  },
  flag: {
    interval: '4h',
    way: [
      [0, 0.24],
      [0.26, 0.2],
      [0.48, 0.82],
      [1, 0.62],
    ],
  },
  slide: {
    interval: '4h',
    way: [
      [0, 0.8],
      [0.18, 0.66],
      [0.3, 0.76],
      [0.6, 0.34],
      [0.74, 0.45],
      [1, 0.22],
    ],
  },
}

function levelAt(way: Shape['way'], part: number) {
  const next = way.findIndex(([end]) => end >= part) || 1
  const [[start, from], [end, to]] = [way[next - 1]!, way[next]!]
  return from + ((part - start) / (end - start)) * (to - from)
}

/** What a chart shows whose post tells neither. */
const otherCharts = [
  ['BTC', 'breakout'],
  ['ETH', 'flag'],
  ['BNB', 'slide'],
] as const

const candleCount = 34

/** A chart, after whose post its name tells the coin, what the price did, and the size. */
function drawPostPicture(name: string, world: World) {
  const [anyCoin, anyShape] = otherCharts[hueOf(name) % otherCharts.length]!
  const [, symbol = anyCoin, shape = anyShape, wide, high] =
    /^.+?(?:-([A-Z]+)-([a-z]+)|-\d+)?-(\d+)x(\d+)$/.exec(name) ?? []
  const [width, height] = [Number(wide), Number(high)]
  const coin = coins(world).find(listed => listed.symbol === symbol)
  const known = shapes[shape as ChartShape]
  if (!width || !height || !coin || !known) return undefined
  const { interval, way, resistance } = known
  // Two posts of one day show the same market.
  const random = randomFrom(`${symbol} ${shape}`)
  const unit = Math.min(width, height) / 40
  const step = (width - 6 * unit) / candleCount
  const y = (level: number) => ((1 - level) * 0.8 + 0.14) * height
  // Markets move alike, but not the same.
  const ownWay = way.map(([part, level]): (typeof way)[number] =>
    part % 1 === 0
      ? [part, level]
      : [part + random.between(-0.03, 0.03), level + random.between(-0.1, level > 0.7 ? 0 : 0.1)],
  )
  let astray = 0
  const levels = Array.from({ length: candleCount + 1 }, (_, place) => {
    astray = astray * 0.6 + random.normal() * 0.035
    return levelAt(ownWay, place / candleCount) + astray
  })
  const candles = levels.slice(1).map((close, index) => {
    const open = levels[index]!
    const isSpike = shape === 'spike' && index === candleCount - 5
    const x = (index + 0.7) * step
    const top = Math.max(open, close) + (isSpike ? 0.55 : random.between(0, 0.04))
    const bottom = Math.min(open, close) - random.between(0, 0.04)
    const colour = close > open ? '#0aaf82' : '#e5484d'
    return (
      `<path d="M${x} ${y(top)}V${y(bottom)}" stroke="${colour}" stroke-width="${step / 8}"/>` +
      `<rect x="${x - step * 0.35}" y="${y(Math.max(open, close))}" width="${step * 0.7}" height="${Math.max(2, Math.abs(close - open) * 0.8 * height)}" fill="${colour}"/>`
    )
  })
  const now = levels.at(-1)!
  const priceAt = (level: number) =>
    Number((coin.price * (1 + (level - now) * 0.11)).toPrecision(4))
  const text = (x: number, top: number, size: number, words: string) =>
    `<text x="${x}" y="${top}" font-family="sans-serif" font-size="${size * unit}" fill="#a0a8b1">${words}</text>`
  const scale = [0.1, 0.3, 0.5, 0.7, 0.9].map(
    level =>
      `<path d="M0 ${y(level)}H${width - 6 * unit}" stroke="#fff" stroke-opacity=".08"/>` +
      text(
        width - 5.6 * unit,
        y(level) + 0.4 * unit,
        1.15,
        priceAt(level).toLocaleString('en', { maximumFractionDigits: 8 }),
      ),
  )
  const line =
    resistance &&
    `<path d="M0 ${y(resistance)}H${width - 6 * unit}" stroke="#f0b90b" stroke-width="${unit / 8}" stroke-dasharray="${unit / 2}"/>`
  return frame(
    width,
    height,
    `<rect width="100%" height="100%" fill="#131a24"/>${scale.join('')}${candles.join('')}${line ?? ''}` +
      text(1.2 * unit, 2.6 * unit, 1.7, `${symbol}/USDT · ${interval}`),
  ).replace('<svg ', `<svg width="${width}" height="${height}" `)
}

/** How each kind of picture is drawn, from its name; nothing comes of a name that nobody knows. */
export const drawings: Record<
  string,
  (name: string, world: World) => Promise<string | undefined> | string | undefined
> = {
  banners: drawLeagueBanner,
  campaigns: drawCampaign,
  coins: drawCoin,
  'event-cards': name => drawEvent(name, true),
  events: name => drawEvent(name),
  exchanges: (name, world) => drawExchange(world, name),
  flags: name => packageFile(`flag-icons/flags/1x1/${name}.svg`),
  guides: drawGuide,
  leagues: drawLeagueIcon,
  news: drawNews,
  signs: name => packageFile(`@phosphor-icons/core/assets/regular/${name}.svg`),
  posts: drawPostPicture,
}
