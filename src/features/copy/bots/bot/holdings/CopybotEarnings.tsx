/*
 * Shows up to five of a bot's latest daily earnings in a section that folds, with a button to the
 * screen that has more. Rows, refetch and the details handed to that screen come from one query on
 * the bot.
 */
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { DailyPnlItem } from '@/features/copy/shared/sections/DailyPnlItem'
import { DayTimeZone } from '@/features/copy/shared/sections/DayTimeZone'
import { LatestRows } from '@/features/copy/shared/sections/LatestRows'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useQueryGetCopier } from '../../queries/copyBot'

/** What a bot earned on the last days. */
export function CopybotEarnings({ copyBotId }: { copyBotId: string }) {
  const { data: bot = {}, refetch } = useQueryGetCopier(copyBotId)
  const { bot_id = '', copy_key, copier_name, profit, earning = [], exchange, balance } = bot

  const openAll = () => {
    // The screen serves more than bots, hence the keyType. Of several exchanges on the copied key
    // it gets the last.
    navigate(SCREEN.CopyTradingEarning, {
      key: {
        key_id: bot_id,
        keyType: 'copyBot',
        exchange: copy_key?.exchanges?.at(-1),
        key_name: copier_name,
      },
    })
    sendEvent('copyTrading_detail__daily_pnl_more', { profit, earning, exchange, balance })
  }
  // The sort runs on a copy, because sort reorders in place and the array belongs to the query's
  // data. Days 3, 5, 4 come out as 5, 4, 3. An empty list gets the message, a missing one a dash.
  return (
    <OpeningSection
      title={getMessage('CopyLeader.CopyLeader.dailyPnl.title')}
      beside={<DayTimeZone />}
      onToggle={isOpen => sendEvent(`copyTrading_detail__earning_${isOpen ? 'open' : '_close'}`)}
    >
      <LatestRows
        load={{ data: [...earning].sort((a, b) => b.day - a.day), refetch }}
        most={5}
        draw={row => <DailyPnlItem {...row} />}
        emptyText={bot.earning ? getMessage('Copybot.Copybot.trading.no.earnings') : '-'}
        more={getMessage('CopyLeader.CopyLeader.dailyPnl.more')}
        onMore={openAll}
      />
    </OpeningSection>
  )
}
