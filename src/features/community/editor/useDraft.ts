import { useEffect, useRef, useState } from 'react'
import { signedInId } from '@/core/session/currentUser'
import { ENGLISH_CHANNEL, KOREAN_CHANNEL, type Channel } from '@/core/storage/usePreferences'
import { PostVisibility, type PostWriteRequest } from '../api/posts'
import { beginChanges } from '../queries/postChanges'
import { beginPostDraft, type PostDraft } from '../queries/postDraft'
import type { openingOf } from './opening'

const channelOf = (code?: string) =>
  code === KOREAN_CHANNEL.code ? KOREAN_CHANNEL : ENGLISH_CHANNEL

/** What a post says, who may read it, and in which language channel. It is kept until it is sent. */
export function useDraft(
  preferredChannel: Channel,
  { edited, images }: ReturnType<typeof openingOf>,
) {
  const [opened] = useState<PostDraft>({
    title: edited?.postTitle ?? '',
    content: edited?.content ?? '',
    // 0 is private.
    visibility: edited?.visibility ?? PostVisibility.public,
    channel: edited && channelOf(edited.channel).code,
    images,
  })
  const [kept] = useState(() =>
    edited
      ? beginChanges(signedInId(), edited.id, opened)
      : beginPostDraft(signedInId(), images.length === 0),
  )
  const [draft, setDraft] = useState(kept.former ?? opened)
  const latest = useRef(draft)
  useEffect(() => {
    const letGo = kept.hold()
    // It may have been opened with a picture.
    kept.keep(latest.current)
    return letGo
  }, [kept])

  const { title, content, visibility, channel = preferredChannel.code } = draft

  const change = (part: Partial<PostDraft>) => {
    latest.current = { ...latest.current, ...part }
    setDraft(latest.current)
    kept.keep({ ...latest.current, channel: latest.current.channel ?? channel })
  }

  const requestOf = (writer: PostWriteRequest['writer'], images: string[]): PostWriteRequest => ({
    type: 'post',
    channel,
    isChangedChannel: channel !== edited?.channel,
    visibility,
    isChangedVisibility: visibility !== edited?.visibility,
    writer,
    ...(title && { title }),
    ...(content && { content }),
    ...(images.length > 0 && { images }),
  })
  return { ...draft, channel: channelOf(channel), change, kept, requestOf }
}
