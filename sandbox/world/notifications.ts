import type { LanguageCode } from '../../src/i18n/languages'
import { recentNotifications } from './recentNotifications'
import { polarTrader, quillornManager, samplePersonOf } from './samplePeople'
import { nameIn, users } from './users'
import { daysAgo, entryOf, now, part, type World } from './world'

type Value = string | number | Record<LanguageCode, string>

export type Notification = {
  _id?: string
  type: string
  /** Words in both languages. */
  data: Record<string, Value>
  /** Whom it is about. */
  from?: string
  created_at: number
  is_read: boolean
  deep_link?: string
  type_icon_url: string
}

/** As the stand-in writes it down. */
export type Told = {
  type: string
  data?: Record<string, Value>
  /** The query of a link of the app's own: "link=profile&id=5". */
  link?: string
  /** Drawn beside the text, from the icons of the app's own set. */
  icon?: string
  /** Whom it is about: the name and the picture go with it. */
  from?: string
  isUnread?: boolean
  /** It can't be marked as read: for want of an id, or since the service refuses to. */
  id?: 'none' | 'refused'
}

/** When it happened is in seconds. */
export type Dated = Told & { at: number }

export type SampleNotification = Told & {
  /** In days before the world began. */
  age: number
}

const notifications = part('notifications', () => new Map<string, Notification[]>())

/** The newest first. */
export const notificationsOf = (world: World, userId: string) =>
  entryOf(notifications(world), userId, () => {
    const samples = (samplePersonOf(userId)?.notifications ?? []).map(({ age, ...told }) => ({
      ...told,
      at: daysAgo(world, age),
    }))
    const recent = userId === polarTrader ? recentNotifications(world) : []
    const withIds = (all: Dated[], start: string) =>
      all.map(({ at, ...told }, index) => notificationFrom(world, `${start}${index + 1}`, told, at))
    return [...withIds(samples, `n${userId}-`), ...withIds(recent, `n${userId}-recent-`)].toSorted(
      (a, b) => b.created_at - a.created_at,
    )
  })

const notificationFrom = (
  world: World,
  name: string,
  { type, data = {}, link, icon = 'bell', from, isUnread = false, id }: Told,
  created_at: number,
): Notification => ({
  _id: id === 'none' ? undefined : id ? `${name}-${id}` : name,
  type,
  data,
  from,
  created_at,
  is_read: !isUnread,
  deep_link: link && `qor://open?${link}`,
  type_icon_url: `${world.origin}/images/signs/${icon}.svg`,
})

/** Tells a user of what has just happened. */
export function notify(world: World, userId: string, told: Told) {
  const id = `n${userId}-${crypto.randomUUID().slice(0, 8)}`
  const notification = notificationFrom(world, id, { ...told, isUnread: true }, now())
  notificationsOf(world, userId).unshift(notification)
}

/** What the data of a type calls the person whom it is about. */
const personFields: Record<string, string> = { follow: 'follower_name', post: 'creator_name' }

/** What happens on the reader's own account comes with the reader's own picture. */
const isOwn = (type: string) => /^(orders|portfolio|deposit)/.test(type)

/** As its reader gets it: the data comes in the reader's language, as the names do. */
export function notificationRecord(
  world: World,
  { data, from = '', ...notification }: Notification,
  language: LanguageCode,
) {
  const values = Object.entries(data).map(([field, value]) => [
    field,
    typeof value === 'object' ? value[language] : value,
  ])
  const person = users(world).get(from)
  if (person) values.push([personFields[notification.type] ?? 'username', nameIn(language, person)])
  return {
    ...notification,
    data: Object.fromEntries(values),
    thumbnail: isOwn(notification.type)
      ? undefined
      : (person ?? users(world).get(quillornManager))?.thumbnail,
  }
}

export const unreadOf = (world: World, userId: string) =>
  notificationsOf(world, userId).filter(({ is_read }) => !is_read)
