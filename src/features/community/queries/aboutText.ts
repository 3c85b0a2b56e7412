import type { About } from '@/core/http/results'
import { getMessage } from '@/i18n/getMessage'
import { runsOf } from '@/ui/TagStyleText/markup'
import type { PostRecord } from '../api/posts'

const MOST_LETTERS = 30

/** What a post or a comment is called where it isn't in view: by its first words. */
export function aboutText(text = ''): About {
  const letters = [...text.trim().replace(/\s+/g, ' ')]
  const name = letters.slice(0, MOST_LETTERS).join('')
  return {
    name: letters.length > MOST_LETTERS ? `${name}…` : name,
    place: getMessage('Timeline.Timeline.title'),
  }
}

/** The title without the markup that only the service's own may hold. */
export const plainTitle = ({ title = '', user }: Pick<PostRecord, 'title' | 'user'>) =>
  user.is_official
    ? runsOf(title)
        .map(({ text }) => text)
        .join('')
    : title

export const aboutPost = (post: Pick<PostRecord, 'title' | 'content' | 'user'>) =>
  aboutText(plainTitle(post) || post.content)
