import { SCREEN } from '@/app/routes'
import { offsetTimeFromUTC } from '@/core/display/utcOffset'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { DailyPnlItem } from '@/features/copy/bots/shared/DailyPnlItem'
import { useCacheGetLeaderDailyEarning } from '@/features/copy/hub/queries/leaderEarnings'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'
import { LatestRows } from './LatestRows'

const SHOWN = 5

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
        rows={earnings.leaderEarningHistory?.slice(0, SHOWN)}
        keyOf={({ day }) => day}
        draw={row => <DailyPnlItem {...row} />}
        failure={earnings.failure}
        refetch={earnings.refetchLeaderEarningHistory}
        emptyText={getMessage('Copybot.Copybot.trading.no.earnings')}
        more={getMessage('CopyLeader.CopyLeader.dailyPnl.more')}
        onMore={openAll}
      />
    </OpeningSection>
  )
}

function DayTimeZone() {
  const { colors } = useAppTheme()
  return (
    <ZelTooltip
      id="copyLeader_Timezone"
      title={getMessage('components.ExplanationModal.guides.DayTimeZoneContainer.title')}
      content={getMessage(
        'components.ExplanationModal.guides.DayTimeZoneContainer.desc',
        offsetTimeFromUTC(),
      )}
    >
      <Icon name="info" size={16} color={colors.Gray01} />
    </ZelTooltip>
  )
}
