import { BaseText } from '@/ui/platform/BaseText'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import type { PostRecord } from '../api/posts'
import { plainTitle } from '../queries/aboutText'

type Props = {
  post: Pick<PostRecord, 'title' | 'user'>
  onPress?: () => void
  /** For a title inside something that is pressed as a whole. */
  isPlain?: boolean
  color?: 'Gray01' | 'Primary_Shade'
  numberOfLines?: number
}

/**
 * The title of a post. Only the service's own may hold markup: anybody else could lay harmless words over an
 * address of their choice.
 */
export function PostTitle({ post: { title, user }, isPlain = false, ...props }: Props) {
  if (!title) return null
  const look = { font: 'bodyMedium1_Bold', ...props } as const
  if (isPlain || !user.is_official) return <Text {...look}>{plainTitle({ title, user })}</Text>
  return (
    <BaseText onPress={props.onPress}>
      <TagStyleText font="bodyMedium1_Bold" color={props.color ?? 'Gray01'}>
        {title}
      </TagStyleText>
    </BaseText>
  )
}
