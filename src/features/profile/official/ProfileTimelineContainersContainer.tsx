import { useInfiniteQueryGetUserTimeline } from '@/features/community/queries/userTimeline'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { HeaderTitle } from '../shared/header/HeaderTitle'
import { PostRow, PostRowPlaceholder } from './PostRow'

/** The profile of an official account or a medium: nothing but what it has posted. */
export const ProfileTimelineContainersContainer = ({ id, name }: { id: string; name?: string }) => (
  <PageList
    load={useInfiniteQueryGetUserTimeline(id)}
    placeholder={<PostRowPlaceholder />}
    placeholderHeight={150}
    empty={<EmptyView text={getMessage('Timeline.UserTimeline.post.empty.title')} />}
    renderItem={({ item }) => <PostRow post={item} />}
    header={<HeaderTitle id={id} name={name} is_official />}
  />
)
