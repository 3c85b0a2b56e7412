import { useEffect, useRef, useState } from 'react'
import { signedInId } from '@/core/session/currentUser'
import { ENGLISH_CHANNEL, KOREAN_CHANNEL, type Channel } from '@/core/storage/usePreferences'
import { PostVisibility, type PostRecord, type PostWriteRequest } from '../api/posts'
import { beginChanges } from '../queries/postChanges'
import { beginPostDraft, type PostDraft } from '../queries/postDraft'
import type { openingOf } from './opening'

const channelOf = (code?: string) =>
  code === KOREAN_CHANNEL.code ? KOREAN_CHANNEL : ENGLISH_CHANNEL

const draftOf = (post: Partial<PostRecord>): PostDraft => ({
  title: post.title ?? '',
  content: post.content ?? '',
  // 0 is private.
  visibility: post.visibility ?? PostVisibility.public,
  channel: channelOf(post.channel).code,
  images: post.images ?? [],
})

const changesIn = (draft: PostDraft, opened: PostDraft): Partial<PostDraft> =>
  Object.fromEntries(
    Object.entries(draft).filter(([field, value]) => value !== opened[field as keyof PostDraft]),
  )

/** What a post says, who may read it, and in which language channel. It is kept until it is sent. */
export function useDraft(
  preferredChannel: Channel,
  { edited, images }: ReturnType<typeof openingOf>,
) {
  const [opened] = useState<PostDraft>(() => ({
    ...draftOf({ ...edited, title: edited?.postTitle, images }),
    channel: edited && channelOf(edited.channel).code,
  }))
  const [kept] = useState(() =>
    edited
      ? beginChanges(signedInId(), edited.id, opened)
      : beginPostDraft(signedInId(), images.length === 0),
  )
  const [draft, setDraft] = useState(kept.former ?? opened)
  const latest = useRef(draft)
  // What the writer has touched stays theirs, also when it is as before again: it may have been sent meanwhile.
  const changes = useRef(changesIn(draft, opened))
  const seenImages = useRef([...opened.images, ...draft.images])
  const postedImages = useRef(opened.images)
  useEffect(() => {
    const letGo = kept.hold()
    // It may have been opened with a picture.
    kept.keep(latest.current)
    return letGo
  }, [kept])

  const { channel = preferredChannel.code } = draft

  const change = (part: Partial<PostDraft>) => {
    changes.current = { ...changes.current, ...part }
    seenImages.current.push(...(part.images ?? []))
    show({ ...latest.current, ...part })
  }
  const show = (next: PostDraft) => {
    latest.current = next
    setDraft(next)
    kept.keep({ ...next, channel: next.channel ?? channel })
  }

  /**
   * Takes over what has become of the post elsewhere, but for what its writer has changed here, and gives the pictures
   * that it has then.
   */
  const catchUp = (post: PostRecord) => {
    const { images: there = [] } = post
    const here = latest.current.images
    const images = [
      // Without those that the writer has taken out here.
      ...there.filter(image => here.includes(image) || !seenImages.current.includes(image)),
      // Without those that were taken out elsewhere.
      ...here.filter(image => !there.includes(image) && !postedImages.current.includes(image)),
    ]
    postedImages.current = [...postedImages.current, ...there]
    show({ ...draftOf(post), ...changes.current, images })
    return images
  }

  /** What is sent, where the service holds `former` or nothing. */
  const requestOf = (writer: PostWriteRequest['writer'], former?: PostRecord): PostWriteRequest => {
    const { title, content, visibility, channel = preferredChannel.code, images } = latest.current
    return {
      type: 'post',
      channel,
      isChangedChannel: channel !== former?.channel,
      visibility,
      isChangedVisibility: visibility !== former?.visibility,
      writer,
      ...(title && { title }),
      ...(content && { content }),
      ...(images.length > 0 && { images }),
    }
  }
  return { ...draft, channel: channelOf(channel), change, kept, catchUp, requestOf }
}
