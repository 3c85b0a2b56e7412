import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Asset } from '@/ui/Asset/Asset'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { marketNoteOf } from '../../../bots/shared/marketNote'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'

/** What lies on a leader's key. */
export function CurrentAsset({ copyLeaderId }: { copyLeaderId: string }) {
  const { currency } = useCurrency()
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const { assets = [], total_amount_in_base } = leader?.latest_balance ?? {}
  return (
    <OpeningSection
      title={getMessage('CopyLeader.CopyLeader.assets.title')}
      onToggle={isOpen => sendEvent(`current_asset__${isOpen ? 'open' : 'close'}`)}
      note={marketNoteOf(leader?.exchanges?.[0])}
    >
      {assets.length > 0 && (
        <View style={styles.assets}>
          {assets.map(({ current_price, ...asset }, place) => (
            <Asset key={place} {...asset} currentPrice={current_price} width={16} height={16} />
          ))}
        </View>
      )}
      <LabelValueRow
        isBold
        label={getMessage('CopyLeader.CopyLeader.assets.totalBalance.title')}
        value={displayBalance(currency, total_amount_in_base)}
      />
    </OpeningSection>
  )
}

const styles = StyleSheet.create({
  assets: { gap: spacing.spacing_10, marginBottom: spacing.spacing_15 },
})
