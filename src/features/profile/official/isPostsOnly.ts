import { ProfileType, type UserProfile } from '@/core/profiles/profile'

/** Official accounts and media have no portfolio to show, only what they post. */
export const isPostsOnly = ({ type }: Pick<UserProfile, 'type'> = {}) =>
  type === ProfileType.Official || type === ProfileType.Media
