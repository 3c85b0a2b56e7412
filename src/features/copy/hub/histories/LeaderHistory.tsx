import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { HistoryType } from '@/features/copy/leaders/api/leaderInfo'
import { useCacheGetLeaderHistory } from '@/features/copy/leaders/queries/leaderHistory'
import { getMessage } from '@/i18n/getMessage'
import { KeyHistory } from './KeyHistory'

const PAGE = 30

/** What a copy leader bought and sold. */
export function LeaderHistory({ route }: ScreenProps<'LeaderHistory'>) {
  const { key_id, exchange, leader_name, key_name, isMine } = route.params ?? {}
  const history = useCacheGetLeaderHistory(key_id, PAGE, HistoryType.All)
  useLogEnterPage('CopyLeader History')

  return (
    <KeyHistory
      exchange={exchange}
      name={String(isMine) === 'true' ? key_name : leader_name}
      shown={history}
      emptyText={getMessage('LeaderHistory.empty.text')}
    />
  )
}
