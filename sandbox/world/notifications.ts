import { samplePersonOf } from './samplePeople'
import { users } from './users'
import { daysAgo, entryOf, part, type World } from './world'

export type Notification = {
  _id?: string
  type: string
  data: Record<string, unknown>
  created_at: number
  is_read: boolean
  deep_link?: string
  type_icon_url: string
  thumbnail?: string
}

export type SampleNotification = {
  type: string
  data?: Record<string, unknown>
  /** The query of a link of the app's own: "link=profile&id=5". */
  link?: string
  /** Drawn beside the text, from the icons of the app's own set. */
  icon?: string
  /** Whose picture goes with it. */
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
  data: type === 'follow' && from ? { follower_name: users(world).get(from)?.name, ...data } : data,
  created_at: daysAgo(world, age),
  is_read: !isUnread,
  deep_link: link && `qor://open?${link}`,
  type_icon_url: `${world.origin}/images/signs/${icon}.svg`,
  thumbnail: from && `${world.origin}/images/avatars/${from}.svg`,
})

export const unreadOf = (world: World, userId: string) =>
  notificationsOf(world, userId).filter(({ is_read }) => !is_read)
