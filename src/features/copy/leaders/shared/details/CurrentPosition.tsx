import { sendEvent } from '@/core/telemetry/events'
import { PositionList } from '@/features/copy/shared/sections/PositionList'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'

/** The positions that a leader has open. */
export function CurrentPosition({ copyLeaderId }: { copyLeaderId: string }) {
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const balance = leader?.latest_balance
  // Whose balance is known without a list of positions has none.
  const positions = balance && (balance.current_position ?? [])
  return (
    <OpeningSection
      title={getMessage('CopyLeader.CopyLeader.positions.title')}
      onToggle={isOpen => sendEvent(`current_position__${isOpen ? 'open' : 'close'}`)}
    >
      <PositionList positions={positions} />
    </OpeningSection>
  )
}
