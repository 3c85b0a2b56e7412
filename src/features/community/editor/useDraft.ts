import { useState } from 'react'
import { ENGLISH_CHANNEL, KOREAN_CHANNEL, type Channel } from '@/core/storage/usePreferences'
import { PostVisibility, type PostWriteRequest } from '../api/posts'
import type { EditedPost } from './opening'

/** What a post says, who may read it, and in which language channel. */
export function useDraft(preferredChannel: Channel, edited?: EditedPost) {
  const [title, setTitle] = useState(edited?.postTitle ?? '')
  const [content, setContent] = useState(edited?.content ?? '')
  // 0 is private.
  const [visibility, setVisibility] = useState(edited?.visibility ?? PostVisibility.public)
  const [chosen, setChannel] = useState<Channel | undefined>(
    edited && (edited.channel === KOREAN_CHANNEL.code ? KOREAN_CHANNEL : ENGLISH_CHANNEL),
  )
  const channel = chosen ?? preferredChannel

  const requestOf = (writer: PostWriteRequest['writer'], images: string[]): PostWriteRequest => ({
    type: 'post',
    channel: channel.code,
    isChangedChannel: channel.code !== edited?.channel,
    visibility,
    isChangedVisibility: visibility !== edited?.visibility,
    writer,
    ...(title && { title }),
    ...(content && { content }),
    ...(images.length > 0 && { images }),
  })
  return {
    title,
    setTitle,
    content,
    setContent,
    visibility,
    setVisibility,
    channel,
    setChannel,
    requestOf,
  }
}
