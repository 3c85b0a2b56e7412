import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { PageList } from '@/ui/PageList/PageList'
import { saidOnce } from '@/ui/PageList/saidOnce'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { GrowingArea } from '@/ui/shared/GrowingArea'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { checkOpenPayments } from '../queries/checkOpenPayments'
import { useCacheGetPaymentUserTx, usePayMethods, useWallets } from '../queries/wallet'
import { RechargeBank } from '../recharge/RechargeBank'
import { RechargeCrypto } from '../recharge/RechargeCrypto'
import { RechargePaypal } from '../recharge/RechargePaypal'
import { Balance } from './Balance'
import { HistoryItem, HistoryItemPlaceholder } from './HistoryItem'

type Way = 'bank' | 'paypal' | 'crypto'

/** The funds from which invoices are paid: how much there is, how to add to it, and what has happened. */
export function Wallet() {
  const history = useCacheGetPaymentUserTx()
  const wallets = useWallets()
  const methods = usePayMethods()
  const sheets = {
    bank: useBottomSheetModal(),
    paypal: useBottomSheetModal(),
    crypto: useBottomSheetModal(),
  }
  useLogEnterPage('Wallet')
  useEffect(() => void checkOpenPayments(), [])

  const refresh = () => {
    // On a split screen nobody comes back from the page of a payment.
    void checkOpenPayments()
    return Promise.all([wallets, methods, history].map(load => load.refetch()))
  }
  const shows = saidOnce(history, [wallets])
  const open = (way: Way) => {
    sendEvent('wallet__open_payment', { item: way })
    sheets[way].open()
  }
  const hasNoBank = methods.data !== undefined && !methods.data.bank

  return (
    <>
      <PageList
        load={{ ...history, refetch: refresh }}
        renderItem={({ item }) => <HistoryItem {...item} />}
        header={
          <>
            <GrowingArea>
              {shows(wallets) && <Balance />}
              <Text font="bodyTitle" style={styles.title}>
                {getMessage('Wallet.Wallet.recharge.title')}
              </Text>
            </GrowingArea>
            <View style={styles.ways}>
              {(['bank', 'paypal', 'crypto'] as const).map(way => {
                const isMissing = way === 'bank' && hasNoBank
                return (
                  <ZelButton
                    key={way}
                    type="border"
                    heightSize="middle"
                    widthSize="full"
                    text={getMessage(`Points.Points.recharge.${way}`)}
                    disabled={isMissing}
                    onPress={isMissing ? undefined : () => open(way)}
                    containerStyle={styles.way}
                  />
                )
              })}
            </View>
            {history.data?.length !== 0 && shows(history) && (
              <Text font="bodyTitle" style={styles.title}>
                {getMessage('Points.Points.history.title')}
              </Text>
            )}
          </>
        }
        placeholder={<HistoryItemPlaceholder />}
        contentContainerStyle={styles.page}
      />
      <RechargeBank sheet={sheets.bank} />
      <RechargePaypal sheet={sheets.paypal} />
      <RechargeCrypto sheet={sheets.crypto} />
    </>
  )
}

const styles = StyleSheet.create({
  page: { ...phoneWide, paddingBottom: spacing.spacing_30 },
  title: { paddingVertical: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
  ways: {
    flexDirection: 'row',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    marginBottom: spacing.spacing_20,
  },
  way: { borderRadius: 22 },
})
