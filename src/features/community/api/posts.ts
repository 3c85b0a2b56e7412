import { apiGet } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'

export type PostRecord = {
  id: string
  user_id: string
  user: { id: string; name: string; thumbnail: string; is_official: boolean }
  title?: string
  content?: string
  images?: string[]
  /** In seconds. */
  created_at: number
  views?: number
  likes_count: number
  comments_count: number
  is_liked: boolean
}

/** What a user has posted, from behind the `offset` newest on. */
export const apiGetTimeline = (userId: string, offset: number) =>
  apiGet<PostRecord[]>(`/timeline/${pathValue(userId)}?o=${offset}`)
