/*
 * Lists the coins on a bot's key with their total, in a section that folds and carries a note
 * chosen by the exchange. AssetList wants the field price, so price_in_base is renamed on the way.
 */
import { sendEvent } from '@/core/telemetry/events'
import { AssetList } from '@/features/copy/shared/sections/AssetList'
import { marketNoteOf } from '@/features/copy/shared/sections/marketNote'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useQueryGetCopier } from '../../queries/copyBot'

/** The coins on a bot's key. */
export function CopybotAssets({ copyBotId }: { copyBotId: string }) {
  // Without data, assets stays undefined rather than becoming an empty list, which keeps "not
  // known" apart from "no coins".
  const { assets, balance, exchange } = useQueryGetCopier(copyBotId).data ?? {}
  return (
    <OpeningSection
      title={getMessage('Copybot.Copybot.assets.title')}
      onToggle={isOpen =>
        sendEvent(`copyTrading_detail_current_asset__${isOpen ? 'open' : 'close'}`)
      }
      note={marketNoteOf(exchange)}
    >
      <AssetList
        assets={assets?.map(({ price_in_base, ...asset }) => ({ ...asset, price: price_in_base }))}
        totalLabel={getMessage('Copybot.Copybot.assets.totalBalance')}
        total={balance}
      />
    </OpeningSection>
  )
}
