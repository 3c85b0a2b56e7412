/*
 * Shows a leader's trades by joining two queries on the same key_id: the portfolio gives the
 * title, the history gives the entries. KeyHistory draws both, unless the history's failure says
 * that the leader is gone.
 */
import type { ScreenProps } from '@/app/routes'
import { useUserKey } from '@/core/session/currentUser'
import { useLogEnterPage } from '@/core/telemetry/events'
import { HistoryType } from '@/features/copy/leaders/api/leaderInfo'
import { useCacheGetLeaderHistory } from '@/features/copy/leaders/queries/leaderHistory'
import {
  isLeaderGone,
  useCacheGetLeaderPortfolio,
} from '@/features/copy/leaders/queries/leaderPortfolio'
import { StoppedLeader } from '@/features/copy/leaders/shared/StoppedLeader'
import { getMessage } from '@/i18n/getMessage'
import { KeyHistory } from './KeyHistory'

const PAGE = 30

/** What a copy leader bought and sold. */
export function LeaderHistory({ route }: ScreenProps<'LeaderHistory'>) {
  const { key_id } = route.params ?? {}
  const { isMe } = useUserKey()
  // Whose trades they are is for the service to say: a link may name anybody.
  const { leader } = useCacheGetLeaderPortfolio(key_id, true)
  const history = useCacheGetLeaderHistory(key_id, PAGE, HistoryType.All)
  useLogEnterPage('CopyLeader History')

  // Either the first page or a later one may report this, and the first takes precedence. The
  // return stands below every hook, so their order stays the same between renders.
  if (isLeaderGone(history.failure ?? history.nextPageFailure)) return <StoppedLeader />
  return (
    <KeyHistory
      exchange={leader?.exchanges?.[0]}
      name={isMe(leader?.leader?.id) ? leader?.key_name : leader?.name}
      shown={history}
      emptyText={getMessage('LeaderHistory.empty.text')}
    />
  )
}
