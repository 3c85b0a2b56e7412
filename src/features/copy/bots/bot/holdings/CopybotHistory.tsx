/*
 * Shows up to five entries of a bot's history in a section that folds, and leads on to the history
 * screen with the bot's id as the key.
 */
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { LatestRows } from '@/features/copy/shared/sections/LatestRows'
import { SimpleHistory } from '@/features/copy/shared/sections/SimpleHistory'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useQueryGetCopierHistory } from '../../queries/copyBotHistory'

/** The last orders and transfers of a bot. */
export function CopybotHistory({ copyBotId }: { copyBotId: string }) {
  // The whole query result goes to LatestRows as its load, so the rows and their loading are left
  // to that component. This query is separate from the one that holds the bot's details.
  const history = useQueryGetCopierHistory(copyBotId)
  return (
    <OpeningSection
      title={getMessage('Copybot.Copybot.history.title')}
      onToggle={isOpen => sendEvent(`copyTrading_detail__history_${isOpen ? 'open' : 'close'}`)}
    >
      <LatestRows
        load={history}
        most={5}
        draw={row => <SimpleHistory {...row} />}
        emptyText={getMessage('Copybot.Copybot.trading.no.history')}
        more={getMessage('CopyLeader.CopyLeader.history.more')}
        onMore={() => navigate(SCREEN.CopierHistory, { key_id: copyBotId })}
      />
    </OpeningSection>
  )
}
