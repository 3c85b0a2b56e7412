import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { decimalOf } from '@/core/display/decimals'
import { formatComma } from '@/core/display/numbers'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { useWallets } from '../queries/wallet'

/** How much lies in the wallet, in all and of each coin. */
export const Balance = () => (
  <Loaded
    load={useWallets()}
    isPart
    placeholder={
      <View style={styles.row}>
        <Total>
          <Shimmer width={160} height={48} />
        </Total>
        <Shimmer width={90} height={40} />
      </View>
    }
  >
    {({ total_value, wallets = [] }) => (
      <View style={styles.row}>
        <Total>
          <Text font="display1" numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
            {formatComma(total_value)}
          </Text>
        </Total>
        <View style={styles.coins}>
          {wallets.map(({ coin, balance }) => (
            <Text key={coin} numberOfLines={1} adjustsFontSizeToFit style={styles.coin}>
              <Text font="bodyMedium2_Bold" color="Gray02">
                {decimalOf(balance).toFixed()}
              </Text>{' '}
              {coin}
            </Text>
          ))}
        </View>
      </View>
    )}
  </Loaded>
)

const Total = ({ children }: { children: ReactNode }) => (
  <View style={styles.total}>
    <Text color="Gray02">{getMessage('Wallet.Wallet.balance.title')}</Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
    gap: spacing.spacing_15,
    padding: spacing.spacing_20,
  },
  total: { flexShrink: 1, gap: spacing.spacing_05 },
  figure: { fontVariant: ['tabular-nums'] },
  coins: { flexShrink: 0, maxWidth: '50%', gap: spacing.spacing_03 },
  coin: { textAlign: 'right', fontVariant: ['tabular-nums'] },
})
