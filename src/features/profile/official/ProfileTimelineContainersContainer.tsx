import { FlashList } from '@shopify/flash-list'
import { useInfiniteQueryGetUserTimeline } from '@/features/community/queries/userTimeline'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Loading } from '@/ui/Loading/Loading'
import { NextPageSpinner } from '@/ui/PageList/NextPageSpinner'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { HeaderTitle } from '../shared/header/HeaderTitle'
import { PostRow } from './PostRow'

/** The profile of an official account or a medium: nothing but what it has posted. */
export function ProfileTimelineContainersContainer({ id, name }: { id: string; name?: string }) {
  const { feeds, failure, refetch, fetchNextPage, isLoadingMore } =
    useInfiniteQueryGetUserTimeline(id)
  const renderEmpty = () => {
    if (feeds) return <EmptyView text={getMessage('Timeline.UserTimeline.post.empty.title')} />
    return failure ? <LoadFailed failure={failure} onTryAgain={refetch} /> : <Loading isLoading />
  }
  return (
    <FlashList
      data={feeds}
      keyExtractor={post => post.id}
      renderItem={({ item }) => <PostRow post={item} />}
      ListHeaderComponent={<HeaderTitle id={id} name={name} is_official />}
      ListEmptyComponent={renderEmpty()}
      ListFooterComponent={feeds?.length ? <NextPageSpinner isLoading={isLoadingMore} /> : null}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refetch()} />}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={1}
      showsVerticalScrollIndicator={false}
    />
  )
}
