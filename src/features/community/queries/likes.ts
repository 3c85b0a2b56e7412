import { haptics } from '@/core/device/haptics'
import { quietDataOrThrow, tellOfFailure, type About } from '@/core/http/results'
import { sendOnce } from '@/core/session/sendOnce'
import { apiDislikeContent, apiGetPost, apiLikeContent, type PostRecord } from '../api/posts'
import { aboutPost } from './aboutText'
import { changePost } from './changePost'
import { isRefusedAsGone } from './gone'
import { showPointToast } from './showPointToast'

type Likeable = { id: string; is_liked?: boolean; likes_count?: number }

/** Turns the heart of a record, and moves its count with it: one that came meanwhile has both already. */
export const withHeart =
  (isLiked: boolean) =>
  <T extends Likeable>(record: T): T =>
    Boolean(record.is_liked) === isLiked
      ? record
      : {
          ...record,
          is_liked: isLiked,
          likes_count: Math.max(0, (record.likes_count ?? 0) + (isLiked ? 1 : -1)),
        }

/** What likes and takes back the like of a post or a comment: one name for both. */
export const turnHeart = ({ id, is_liked }: Likeable) => ({
  what: `like ${id}`,
  isToggle: true,
  call: () => (is_liked ? apiDislikeContent(id) : apiLikeContent(id)),
})

/** Says why something couldn't be done with a post. One that is gone goes from the lists. */
export const tellOfPost = (id: string) => (failure: unknown, about?: About) => {
  tellOfFailure(failure, about)
  if (isRefusedAsGone(failure)) changePost(id, () => undefined)
}

/** Likes a post, or takes the like back, as its heart says. */
export function mutateLikePost(post: PostRecord) {
  const { id } = post
  const isLiked = !post.is_liked
  return sendOnce({
    ...turnHeart(post),
    about: aboutPost(post),
    look: async () => Boolean((await quietDataOrThrow(apiGetPost(id)))?.is_liked) === isLiked,
    tell: tellOfPost(id),
    apply(userId, { point = 0 }) {
      changePost(id, withHeart(isLiked), userId)
      if (point <= 0) return
      showPointToast(point, 'timeline__post_like_reward', 1500, id)
      haptics.tick()
    },
  })
}
