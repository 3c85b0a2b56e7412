import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { DailyPnlItem } from '@/features/copy/shared/sections/DailyPnlItem'
import { DayTimeZone } from '@/features/copy/shared/sections/DayTimeZone'
import { LatestRows } from '@/features/copy/shared/sections/LatestRows'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useCacheGetLeaderDailyEarning } from '../../queries/leaderEarnings'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'

/** What a leader earned on the last days. */
export function Earnings({ copyLeaderId }: { copyLeaderId: string }) {
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const earnings = useCacheGetLeaderDailyEarning(leader?.id)

  const openAll = () => {
    sendEvent('copy_leader_detail__daily_pnl_more')
    if (!leader) return
    const { id, name, exchanges } = leader
    const key = { key_id: id, exchange: exchanges?.[0], key_name: name }
    navigate(SCREEN.CopyLeaderEarning, { key })
  }
  return (
    <OpeningSection
      title={getMessage('CopyLeader.CopyLeader.dailyPnl.title')}
      beside={<DayTimeZone />}
      onToggle={isOpen => sendEvent(`current_earning__${isOpen ? 'open' : 'close'}`)}
    >
      <LatestRows
        load={earnings}
        most={5}
        draw={row => <DailyPnlItem {...row} />}
        emptyText={getMessage('Copybot.Copybot.trading.no.earnings')}
        more={getMessage('CopyLeader.CopyLeader.dailyPnl.more')}
        onMore={openAll}
      />
    </OpeningSection>
  )
}
