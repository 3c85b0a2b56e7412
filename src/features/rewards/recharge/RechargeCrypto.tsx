import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { breakTouches } from '@/ui/platform/TouchBreak'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useDepositAddresses } from '../queries/wallet'
import { CopyRow } from '../shared/CopyRow'

const text = textsOf('Recharge.RechargeCrypto')

/** How to fill the wallet with stablecoins. */
export function RechargeCrypto({ sheet }: { sheet: Sheet }) {
  const [hasAgreed, setHasAgreed] = useState(false)
  const agree = () => {
    sendEvent('recharge_crypto__agree_therm')
    // An address comes up under the finger, and a press copies it.
    breakTouches()
    setHasAgreed(true)
  }
  return (
    <ZelBottomSheetModal sheet={sheet} name="Recharge crypto" snapPoints={['70%', '95%']}>
      <SheetScrollView contentContainerStyle={styles.content}>
        <Text font="headline" role="heading" aria-level={1} style={styles.centred}>
          {getMessage('Points.Points.recharge.crypto')}
        </Text>
        {hasAgreed ? <Addresses /> : <Warning onAgree={agree} />}
      </SheetScrollView>
    </ZelBottomSheetModal>
  )
}

const Warning = ({ onAgree }: { onAgree: () => void }) => (
  <>
    <TagStyleText font="bodyMedium1" color="Gray01" style={styles.centred}>
      {text('coins')}
    </TagStyleText>
    <Text font="bodyMedium1_Bold" color="Red" style={styles.centred}>
      {text('noOthers')}
    </Text>
    <View>
      <ZelButton type="primary" text={text('agree')} onPress={onAgree} />
    </View>
  </>
)

const networks = [
  {
    chain: 'solana',
    title: 'Solana (SPL)',
    note: 'recommended',
    color: 'Primary_Shade',
  },
  {
    chain: 'ethereum',
    title: 'Ethereum (ERC-20)',
    note: 'expensive',
    color: 'Red',
  },
] as const

function Addresses() {
  const { colors } = useAppTheme()
  const addresses = useDepositAddresses()
  return (
    <>
      <Text font="bodyTitle">{text('blockchain')}</Text>
      <Loaded load={addresses} placeholder={<Shimmer width="100%" height={200} />}>
        {list =>
          networks.map(({ chain, title, note, color }) => (
            <View key={chain} style={styles.network}>
              <Text font="bodyMedium1_Bold">{title}</Text>
              <Text font="bodySmall" color={color}>
                {text(note)}
              </Text>
              <CopyRow
                name={title}
                value={list.find(entry => entry.chain === chain)?.address}
                toast={{
                  type: 'default',
                  position: 'top',
                  text: getMessage('Recharge.RechargeBank.payCode.copied.desc'),
                }}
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
