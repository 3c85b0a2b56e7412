import { queryOptions, useQuery } from '@tanstack/react-query'
import { createEmitter } from '@/core/device/emitter'
import { ApiFailure, quietDataOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { useLoad, useLoadOf } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofViewer } from '@/core/session/userQuery'
import { apiGetComments, apiGetPost, apiGetReplies } from '../api/posts'
import { withWriters } from './withWriters'

const { timeline } = QueryCacheKeys

/** What a post's screen has been refused is for the screen to say, which closes then. */
async function loadPost(id: string) {
  const post = await quietDataOrThrow(apiGetPost(id))
  if (!post?.user) throw new ApiFailure()
  return post
}

export const postOf = (viewerId: string, id: string) =>
  queryOptions({
    queryKey: timeline.getPostDetail(id, viewerId),
    ...ofViewer(viewerId, () => loadPost(id)),
    enabled: id !== '',
    staleTime: Infinity,
  })

/** For a list that is loaded anew: it may tell more of a post than the post's own screen, which then asks too. */
export const expirePosts = () =>
  void queryClient.invalidateQueries({
    queryKey: timeline.getPostDetail('', '').slice(0, 2),
    refetchType: 'none',
  })

/** One post. `refused` says why the service doesn't show it, or not any longer. */
export function useQueryGetPostDetail(id: string) {
  const options = postOf(useSignedInId(), id)
  const query = useQuery(options)
  return {
    load: useLoadOf(options, query),
    refused: query.isFetching ? undefined : query.error,
  }
}

/** Tells of each post that the user has deleted, by its id. */
export const deletedPosts = createEmitter<string>()

/** Of a post that is gone nothing is shown again. */
export function forgetPost(id: string) {
  for (const key of [timeline.getPostDetail(id, ''), timeline.getComments(id, '')])
    queryClient.removeQueries({ queryKey: key.slice(0, -1) })
}

// Comments stand below a post that is there, or that has told by itself why it isn't.

export const commentsOf = (viewerId: string, postId: string) =>
  queryOptions({
    queryKey: timeline.getComments(postId, viewerId),
    ...ofViewer(viewerId, async () => withWriters(await quietDataOrThrow(apiGetComments(postId)))),
    enabled: postId !== '',
  })

export const useQueryGetComments = (postId: string) => useLoad(commentsOf(useSignedInId(), postId))

export const repliesOf = (viewerId: string, commentId: string) =>
  queryOptions({
    queryKey: timeline.getReplies(commentId, viewerId),
    ...ofViewer(viewerId, async () =>
      withWriters(await quietDataOrThrow(apiGetReplies(commentId))),
    ),
  })

/** The replies to a comment, once they are needed: a long list would ask for those of each row. */
export const useQueryGetReplies = (commentId: string, enabled: boolean) =>
  useLoad({ ...repliesOf(useSignedInId(), commentId), enabled })

/** Asks again for the replies of every comment in view. */
export const reloadReplies = () =>
  queryClient.refetchQueries({ queryKey: timeline.getReplies('', '').slice(0, 2), type: 'active' })
