import { sendEvent } from '@/core/telemetry/events'
import { PositionList } from '@/features/copy/shared/sections/PositionList'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useQueryGetCopier } from '../../queries/copyBot'

/** The positions that a bot has open. */
export function CopybotCurrentPosition({ copyBotId }: { copyBotId: string }) {
  const { positions } = useQueryGetCopier(copyBotId).data ?? {}
  return (
    <OpeningSection
      title={getMessage('CopyLeader.CopyLeader.positions.title')}
      onToggle={isOpen =>
        // The reports know the second one by this name.
        sendEvent(`copyTrading_detail__current_${isOpen ? 'position_open' : 'asset_close'}`)
      }
    >
      <PositionList isCopyBot positions={positions} />
    </OpeningSection>
  )
}
