import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { MemoSheet } from '@/features/people/shared/memo/MemoSheet'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import type { LeaderPortfolio } from '../api/leader'

type Props = { sheet: Sheet; leader: LeaderPortfolio; isMine: boolean }

/** What a leader tells those who think of copying them. The own memo leads to its form. */
export function LeaderMessageModal({ sheet, leader, isMine }: Props) {
  const { id, name, thumbnail, status } = leader
  const edit = () => {
    sendEvent('leader_memo(mine)__edit_pressed')
    navigate(SCREEN.LeaderEditStatus, { id })
  }
  return (
    <MemoSheet
      sheet={sheet}
      pageName={isMine ? 'Leader Memo(Mine)' : 'Leader Memo'}
      title={getMessage('CopyLeader.CopyLeader.header.leader.memo')}
      id={id}
      name={name}
      thumbnail={thumbnail}
      memo={status}
      emptyText={getMessage('CopyLeader.CopyLeader.header.leader.memo.empty')}
      onEdit={isMine ? edit : undefined}
    />
  )
}
