import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useCached } from '@/core/query/useCached'
import { useSignedInId } from '@/core/session/currentUser'
import type { LeaderPortfolio } from '../api/leader'

type Copy = { leader_name?: string; exchange: string }

/** Whether one of the user's copies, as far as they are loaded, follows the leader. */
export const useIsCopying = ({ name, exchanges }: LeaderPortfolio) =>
  useCached(QueryCacheKeys.mine.getCopyBots(useSignedInId()), (copies: readonly Copy[] = []) =>
    copies.some(
      ({ leader_name, exchange }) => leader_name === name && exchanges?.includes(exchange),
    ),
  )
