import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { OpenPosition } from '@/features/copy/bots/shared/OpenPosition'
import { getMessage } from '@/i18n/getMessage'
import { OpeningSection } from '@/ui/OpeningSection/OpeningSection'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'
import { SectionEmpty } from './SectionEmpty'

/** The positions that a leader has open. */
export function CurrentPosition({ copyLeaderId }: { copyLeaderId: string }) {
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const positions = leader?.latest_balance?.current_position ?? []
  return (
    <OpeningSection
      title={getMessage('CopyLeader.CopyLeader.positions.title')}
      onToggle={isOpen => sendEvent(`current_position__${isOpen ? 'open' : 'close'}`)}
    >
      {positions.length === 0 ? (
        <SectionEmpty
          icon="chart-line-up"
          text={getMessage('Copybot.Copybot.trading.no.position')}
        />
      ) : (
        <View style={styles.positions}>
          {positions.map((position, place) => (
            <OpenPosition
              key={place}
              symbol={position.symbol}
              logo={position.logo}
              amount={position.amount}
              openPrice={position.avg_buy_price}
              currentPrice={position.current_price}
              pnl={position.unrealised_pnl}
              profitRate={position.profit}
              side={position.amount > 0 ? 'long' : 'short'}
            />
          ))}
        </View>
      )}
    </OpeningSection>
  )
}

const styles = StyleSheet.create({ positions: { gap: spacing.spacing_10 } })
