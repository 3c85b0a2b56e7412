import type { LanguageCode } from '../../src/i18n/languages'
import { samplePersonOf } from './samplePeople'
import { nameIn, users } from './users'
import { daysAgo, entryOf, part, type World } from './world'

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

export type SampleNotification = {
  type: string
  data?: Record<string, Value>
  /** The query of a link of the app's own: "link=profile&id=5". */
  link?: string
  /** Drawn beside the text, from the icons of the app's own set. */
  icon?: string
  /** Whom it is about: the name and the picture go with it. */
  from?: string
  /** In days before the world began. */
  age: number
  isUnread?: boolean
  /** It can't be marked as read: for want of an id, or since the service refuses to. */
  id?: 'none' | 'refused'
}

const notifications = part('notifications', () => new Map<string, Notification[]>())

/** The newest first. */
export const notificationsOf = (world: World, userId: string) =>
  entryOf(notifications(world), userId, () =>
    (samplePersonOf(userId)?.notifications ?? []).map((sample, index) =>
      notificationFrom(world, `n${userId}-${index + 1}`, sample),
    ),
  )

const notificationFrom = (
  world: World,
  place: string,
  { type, data = {}, link, icon = 'bell', from, age, isUnread = false, id }: SampleNotification,
): Notification => ({
  _id: id === 'none' ? undefined : id ? `${place}-${id}` : place,
  type,
  data,
  from,
  created_at: daysAgo(world, age),
  is_read: !isUnread,
  deep_link: link && `qor://open?${link}`,
  type_icon_url: `${world.origin}/images/signs/${icon}.svg`,
})

/** What the data of a type calls the person whom it is about. */
const personFields: Record<string, string> = { follow: 'follower_name', post: 'creator_name' }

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
    thumbnail: person && `${world.origin}/images/avatars/${from}.svg`,
  }
}

export const unreadOf = (world: World, userId: string) =>
  notificationsOf(world, userId).filter(({ is_read }) => !is_read)
