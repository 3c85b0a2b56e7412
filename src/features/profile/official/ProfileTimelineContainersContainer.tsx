import { UserPosts } from '@/features/community/shared/UserPosts'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { HeaderTitle } from '../shared/header/HeaderTitle'

/** The profile of an official account or a medium: nothing but what it has posted. */
export const ProfileTimelineContainersContainer = ({ id, name }: { id: string; name?: string }) => (
  <UserPosts
    userId={id}
    empty={<EmptyView text={getMessage('Timeline.UserTimeline.post.empty.title')} />}
    header={<HeaderTitle id={id} name={name} is_official />}
  />
)
