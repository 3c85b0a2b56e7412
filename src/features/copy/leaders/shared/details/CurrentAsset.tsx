import { sendEvent } from '@/core/telemetry/events'
import { AssetList } from '@/features/copy/shared/sections/AssetList'
import { marketNoteOf } from '@/features/copy/shared/sections/marketNote'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'

/** What lies on a leader's key. */
export function CurrentAsset({ copyLeaderId }: { copyLeaderId: string }) {
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const { assets, total_amount_in_base } = leader?.latest_balance ?? {}
  return (
    <OpeningSection
      title={getMessage('CopyLeader.CopyLeader.assets.title')}
      onToggle={isOpen => sendEvent(`current_asset__${isOpen ? 'open' : 'close'}`)}
      note={marketNoteOf(leader?.exchanges?.[0])}
    >
      <AssetList
        assets={assets?.map(({ current_price, ...asset }) => ({ ...asset, price: current_price }))}
        totalLabel={getMessage('CopyLeader.CopyLeader.assets.totalBalance.title')}
        total={total_amount_in_base}
      />
    </OpeningSection>
  )
}
