import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { LatestRows } from '@/features/copy/shared/sections/LatestRows'
import { SimpleHistory } from '@/features/copy/shared/sections/SimpleHistory'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useLatestHistory } from '../../queries/leaderHistory'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'

/** The last orders and transfers of a leader. */
export function History({ copyLeaderId }: { copyLeaderId: string }) {
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const history = useLatestHistory(leader?.id)

  const openAll = () => {
    sendEvent('copy_leader_detail__order_history_more')
    navigate(SCREEN.LeaderHistory, { key_id: leader?.id })
  }
  return (
    <OpeningSection
      title={getMessage('CopyLeader.CopyLeader.history.title')}
      onToggle={isOpen => sendEvent(`current_history__${isOpen ? 'open' : 'close'}`)}
    >
      <LatestRows
        load={history}
        most={4}
        draw={row => <SimpleHistory {...row} />}
        emptyText={getMessage('Copybot.Copybot.trading.no.history')}
        more={getMessage('CopyLeader.CopyLeader.history.more')}
        onMore={openAll}
      />
    </OpeningSection>
  )
}
