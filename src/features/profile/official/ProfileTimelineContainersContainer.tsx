import { useInfiniteQueryGetUserTimeline } from '@/features/community/queries/userTimeline'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Loading } from '@/ui/Loading/Loading'
import { PageList } from '@/ui/PageList/PageList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { HeaderTitle } from '../shared/header/HeaderTitle'
import { PostRow } from './PostRow'

/** The profile of an official account or a medium: nothing but what it has posted. */
export function ProfileTimelineContainersContainer({ id, name }: { id: string; name?: string }) {
  const { feeds, failure, refetch, ...paging } = useInfiniteQueryGetUserTimeline(id)
  const renderEmpty = () => {
    if (feeds) return <EmptyView text={getMessage('Timeline.UserTimeline.post.empty.title')} />
    return failure ? <LoadFailed failure={failure} onTryAgain={refetch} /> : <Loading isLoading />
  }
  return (
    <PageList
      rows={feeds ?? []}
      renderItem={({ item }) => <PostRow post={item} />}
      header={<HeaderTitle id={id} name={name} is_official />}
      empty={renderEmpty()}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refetch()} />}
      {...paging}
    />
  )
}
