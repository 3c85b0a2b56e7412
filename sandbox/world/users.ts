import type { LanguageCode } from '../../src/i18n/languages'
import type { Text } from '../bothLanguages'
import { flagAddress } from './countries'
import { samplePassword, samplePeople, type SamplePerson } from './samplePeople'
import { koreanMemos, usualMemos } from './texts/memos'
import { nicknames, tellingNames } from './texts/nicknames'
import { daysAgo, part, randomFrom, type Random, type World } from './world'

export type User = {
  id: string
  name: string
  /** The nickname in Korean; empty when there is none. */
  koreanName: string
  thumbnail: string
  status: Text
  flags: string[]
  /** Marks of honour, each named after an exchange. */
  badges: string[]
  /** 0 a person, 1 the service itself, 2 a medium. */
  type: number
  privacyLevel: number
  email: string
  emailConfirmed: boolean
  phone: string
  network: string
  password?: string
  createdAt: number
  nameChangedAt: number
  koreanNameChangedAt: number
  permissions: string[]
  preferences: Record<string, unknown>
  referralCode: string
  usedReferralCode: string
  isDeleted: boolean
  /** How well the person trades: the average result of a day, as a share. */
  skill: number
  /** How far the days lie apart from that average, as a share. */
  swing: number
  /** Which part of the profit is left when deposits and withdrawals are reckoned in; all of it for most people. */
  adjustment?: number
}

/** Who has an id from 26 to 1013, beside the sample people. */
const others = 988

const defaultPreferences = () => ({
  ads_msg_enabled: 1,
  ads_msg_night_enabled: 0,
  portfolio_msg_enabled: 1,
  follow_msg_enabled: 1,
  comments_msg_enabled: 1,
  comment_like_msg_enabled: 1,
  post_like_msg_enabled: 1,
  reply_msg_enabled: 1,
  deposit_msg_enabled: 1,
  withdraw_msg_enabled: 1,
  fee_receipt_msg_enabled: 1,
  fee_payout_msg_enabled: 1,
  new_copier_msg_enabled: 1,
  league_start_msg_enabled: 1,
  league_end_msg_enabled: 1,
  rank_top_10_msg_enabled: 1,
  rank_top_3_msg_enabled: 1,
  event_msg_enabled: 1,
  point_daily_msg_enabled: 1,
  official_posts_enabled: 1,
  auto_join_league: 0,
  api_name_included: 0,
  rank_share_enabled: 1,
  pause_until_time: 0,
  language: 'en',
})

/** Without letters and digits that look alike. */
const codeLetters = [...'ABCDEFGHJKLMNPQRSTUVWXYZ23456789']

function referralCodeOf(id: string) {
  const random = randomFrom(`referral code ${id}`)
  return Array.from({ length: 7 }, () => random.pick(codeLetters)).join('')
}

/** A person as the service knows one right after signing up. */
export const newUser = (user: Partial<User> & Pick<User, 'id' | 'name' | 'createdAt'>): User => ({
  koreanName: '',
  thumbnail: '',
  status: '',
  flags: [],
  badges: [],
  type: 0,
  privacyLevel: 1,
  email: '',
  emailConfirmed: true,
  phone: '',
  network: 'email',
  nameChangedAt: user.createdAt,
  koreanNameChangedAt: user.createdAt,
  permissions: [],
  preferences: defaultPreferences(),
  referralCode: referralCodeOf(user.id),
  usedReferralCode: '',
  isDeleted: false,
  skill: 0,
  swing: 0,
  ...user,
})

const countries = 'us us us us us gb jp vn id tr de gb br in ph th fr ca au sg'.split(' ')

/** Takes a name out of its kind: no two people have the same. */
function take(random: Random, kinds: string[][]) {
  const kind = random.pick(kinds.filter(({ length }) => length > 0))
  return kind.splice(random.whole(0, kind.length - 1), 1)[0]!
}

function somebody(world: World, random: Random, id: string, free: typeof nicknames): User {
  const nickname = take(random, free.usual)
  const isKorean = random.chance(0.45)
  return newUser({
    id,
    // One in 25 uses nearly the whole length that a nickname may have.
    name: random.chance(0.04) ? free.long.pop()! : nickname,
    koreanName: isKorean ? take(random, free.korean) : '',
    thumbnail: random.chance(0.85) ? avatarAddress(world, id) : '',
    status: random.chance(0.5)
      ? random.pick(isKorean ? [...usualMemos, ...koreanMemos.map(({ ko }) => ko)] : usualMemos)
      : '',
    // A country is drawn for everybody, or all who follow would become others.
    flags: (random.chance(0.8) ? [random.pick(isKorean ? ['kr'] : countries)] : [])
      .filter(() => !tellingNames.has(nickname))
      .map(country => flagAddress(world.origin, country)),
    badges: ['okex', 'blofin'].filter(() => random.chance(0.06)),
    privacyLevel: random.pick([1, 1, 1, 1, 1, 1, 0, 0, 2, 3]),
    email: `trader${id}@example.com`,
    network: random.pick(['email', 'email', 'gmail', 'kakaotalk', 'apple', 'binance']),
    password: samplePassword,
    createdAt: daysAgo(world, random.between(0.2, 1200)),
    skill: random.normal() * 0.0006,
    swing: random.between(0.003, 0.018),
  })
}

const avatarAddress = ({ origin }: World, id: string) => `${origin}/images/avatars/${id}.svg`

const samplePerson = (world: World, { user, age = 420 }: SamplePerson): User => {
  // A copy: what the person changes here is forgotten with this world.
  const { flags = ['kr'], ...person } = structuredClone(user)
  return newUser({
    thumbnail: avatarAddress(world, user.id),
    flags: flags.map(code => flagAddress(world.origin, code)),
    password: samplePassword,
    createdAt: daysAgo(world, age),
    ...person,
  })
}

/** The sample people, and others with addresses like trader42@example.com, in the order of their ids. */
export const users = part('users', (world, random) => {
  const free = structuredClone(nicknames)
  const all = [
    ...samplePeople.map(person => samplePerson(world, person)),
    ...Array.from({ length: others }, (_, index) =>
      somebody(world, random, String(index + 26), free),
    ),
  ].toSorted((a, b) => Number(a.id) - Number(b.id))
  for (const [place, { id, name }] of all.entries())
    if (all[place + 1]?.id === id)
      throw new Error(`${name} and ${all[place + 1]!.name} have the same id: ${id}`)
  return new Map(all.map(user => [user.id, user]))
})

export const findByEmail = (world: World, email = '') =>
  email === ''
    ? undefined
    : [...users(world).values()].find(user => user.email.toLowerCase() === email.toLowerCase())

export const isNameTaken = (world: World, name: string) =>
  name.toLowerCase() === 'taken_name' ||
  [...users(world).values()].some(user => user.name.toLowerCase() === name.toLowerCase())

/** The name that others see, in their language where the person has one for it. */
export const nameIn = (language: LanguageCode, user: User) =>
  language === 'ko' && user.koreanName !== '' ? user.koreanName : user.name
