import { readFile } from 'node:fs/promises'
import path from 'node:path'
import { eventPicture } from './world/events'

export const hueOf = (text: string) =>
  [...text].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) % 360, 7)

async function sign(name: string, transform: string, opacity: number) {
  const file = path.join(
    __dirname,
    `../node_modules/@phosphor-icons/core/assets/fill/${name}-fill.svg`,
  )
  const [shape] = /<path.*\/>/.exec(await readFile(file, 'utf8')) ?? ['']
  return `<g fill="#fff" opacity="${opacity}" transform="${transform}">${shape}</g>`
}

const frame = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`

const ground = (from: string, to: string) =>
  `<defs><linearGradient id="ground" x2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/>` +
  '</linearGradient></defs><rect width="100%" height="100%" fill="url(#ground)"/>'

/** From green over blue to violet. */
function coolGround(name: string) {
  const hue = 155 + (hueOf(name) % 110)
  return ground(`hsl(${hue} 55% 20%)`, `hsl(${hue + 30} 60% 38%)`)
}

export const drawLeagueIcon = async (id: string) =>
  frame(64, 64, coolGround(id) + (await sign('trophy', 'translate(12 12) scale(.156)', 1)))

/** Lies behind white text, so its right side alone has something to see. */
export const drawLeagueBanner = async (id: string) =>
  frame(
    1080,
    540,
    coolGround(id) +
      `<circle cx="900" cy="250" r="330" fill="#fff" opacity=".05"/>` +
      (await sign('trophy', 'translate(640 40) scale(1.9)', 0.14)),
  )

const eventSigns: Record<string, string> = { suggested: 'compass', thanks: 'users-three' }

/** A banner lies on the event's colours where there are any; a card has its ground with it. */
export async function drawEvent(name: string, isCard = false) {
  const event = eventPicture(name)
  if (!event) return undefined
  const { id, title, colours } = event
  const [first, last = first] = colours
  const hasColours = first !== undefined && last !== undefined
  const ownGround = !hasColours ? coolGround(id) : isCard ? ground(first, last) : ''
  return frame(
    1080,
    270,
    ownGround +
      '<circle cx="890" cy="135" r="190" fill="#fff" opacity=".07"/>' +
      (await sign(eventSigns[id] ?? 'trophy', 'translate(805 50) scale(.66)', 0.95)) +
      `<text x="64" y="158" font-family="sans-serif" font-size="60" font-weight="700" fill="#fff">${title}</text>`,
  )
}
