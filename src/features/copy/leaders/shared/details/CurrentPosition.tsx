import { sendEvent } from '@/core/telemetry/events'
import { PositionList } from '@/features/copy/shared/sections/PositionList'
import { SectionEmpty } from '@/features/copy/shared/sections/SectionEmpty'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'

/** The positions that a leader has open. */
export function CurrentPosition({ copyLeaderId }: { copyLeaderId: string }) {
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const balance = leader?.latest_balance
  return (
    <OpeningSection
      title={getMessage('CopyLeader.CopyLeader.positions.title')}
      onToggle={isOpen => sendEvent(`current_position__${isOpen ? 'open' : 'close'}`)}
    >
      {balance ? (
        <PositionList positions={balance.current_position} />
      ) : (
        <SectionEmpty icon="chart-line-up" text="-" />
      )}
    </OpeningSection>
  )
}
