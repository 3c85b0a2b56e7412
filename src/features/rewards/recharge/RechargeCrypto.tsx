import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Loaded } from '@/ui/Loaded/Loaded'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useDepositAddresses } from '../queries/wallet'
import { CopyRow } from '../shared/CopyRow'

type Props = { sheet: Sheet; hasAgreed: boolean; onAgree: () => void }

/** How to fill the wallet with stablecoins. It speaks English in every language, as the coins' networks do. */
export function RechargeCrypto({ sheet, hasAgreed, onAgree }: Props) {
  const agree = () => {
    sendEvent('recharge_crypto__agree_therm')
    onAgree()
  }
  return (
    <ZelBottomSheetModal sheet={sheet} name="Recharge crypto" snapPoints={['70%', '95%']}>
      <SheetScrollView contentContainerStyle={styles.content}>
        <Text font="headline" role="heading" aria-level={1} style={styles.centred}>
          Crypto
        </Text>
        {hasAgreed ? <Addresses /> : <Warning onAgree={agree} />}
      </SheetScrollView>
    </ZelBottomSheetModal>
  )
}

const Warning = ({ onAgree }: { onAgree: () => void }) => (
  <>
    <Text font="bodyMedium1" style={styles.centred}>
      You can only deposit <Text font="bodyMedium1_Bold">USDC</Text> or{' '}
      <Text font="bodyMedium1_Bold">USDT</Text> to the given addresses
    </Text>
    <Text font="bodyMedium1_Bold" color="Red" style={styles.centred}>
      {"We don't accept any other crypto tokens"}
    </Text>
    <View>
      <ZelButton type="primary" text="I Understand" onPress={onAgree} />
    </View>
  </>
)

const networks = [
  {
    chain: 'solana',
    title: 'Solana (SPL)',
    note: 'Recommended (Zero fees)',
    color: 'Primary_Shade',
  },
  {
    chain: 'ethereum',
    title: 'Ethereum (ERC-20)',
    note: 'Fees could be too high and deposit will take some time',
    color: 'Red',
  },
] as const

function Addresses() {
  const { colors } = useAppTheme()
  const addresses = useDepositAddresses()
  return (
    <>
      <Text font="bodyTitle">Blockchain</Text>
      <Loaded load={addresses} placeholder={<Shimmer width="100%" height={200} />}>
        {list =>
          networks.map(({ chain, title, note, color }) => (
            <View key={chain} style={styles.network}>
              <Text font="bodyMedium1_Bold">{title}</Text>
              <Text font="bodySmall" color={color}>
                {note}
              </Text>
              <CopyRow
                name={title}
                value={list.find(entry => entry.chain === chain)?.address}
                toast={{ type: 'default', position: 'top', text: 'Copied to clipboard' }}
                onPress={() => sendEvent(`recharge_crypto__copy_${chain}_address`)}
                style={[styles.box, { backgroundColor: colors.Gray08 }]}
              />
            </View>
          ))
        }
      </Loaded>
    </>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
  centred: { textAlign: 'center' },
  network: { gap: spacing.spacing_05 },
  box: { borderRadius: rounded.radius_10 },
})
