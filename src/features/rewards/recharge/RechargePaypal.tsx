import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { appState } from '@/core/device/appState'
import { links } from '@/core/device/links'
import { Alert } from '@/core/feedback/Alert'
import { showToast } from '@/core/feedback/showToast'
import { failureText } from '@/core/http/results'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView, SheetTextInput } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { keepPayment, type OpenPayment } from '../queries/openPayments'
import { authorizePayment, checkPayment, earlierPayments } from '../queries/paypal'
import { WalletRuleContainer } from './WalletRuleContainer'

const family = 'Recharge.RechargePaypal'

/** The library for decimals takes more for a number: other bases and exponents. */
const isAmount = (text: string) => /^\d+(\.\d{1,2})?$/.test(text)

const tell = (message: string) =>
  Alert.show({ pageName: 'recharge_paypal', title: getMessage('info.title'), message })

type Props = { sheet: Sheet; amount: string; setAmount: (amount: string) => void }

/** Fills the wallet from PayPal, on a page outside the app. */
export const RechargePaypal = ({ sheet, ...typed }: Props) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Recharge Paypal"
    isBarVisible
    snapPoints={['50%', '90%']}
  >
    <SheetScrollView contentContainerStyle={content}>
      <Payment {...typed} close={sheet.close} />
    </SheetScrollView>
  </ZelBottomSheetModal>
)

function Payment({ amount, setAmount, close }: Omit<Props, 'sheet'> & { close: () => void }) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { isRunning, run } = useOneAtATime()
  const isMounted = useIsMounted()
  const [isSameUser] = useState(rememberUser)
  /** The payment that this sheet has sent the user to. */
  const begun = useRef<OpenPayment>(undefined)

  const finish = () => {
    begun.current = undefined
    setAmount('')
    close()
    showToast({ type: 'default', iconType: 'success', text: getMessage(`${family}.booked`) })
  }

  const lookAfter = useEffectEvent(() =>
    run(async () => {
      if (!begun.current || !isSameUser()) return
      const state = await checkPayment(signedInId(), begun.current)
      if (state === 'booked') return finish()
      if (!isMounted()) return
      tell('silence' in state ? failureText(state.silence) : getMessage(`${family}.error.unbooked`))
    }),
  )
  useEffect(
    () =>
      appState.listen(state => {
        if (state === 'active') void lookAfter()
      }),
    [],
  )

  const pay = () =>
    run(async () => {
      const userId = signedInId()
      // Whoever presses again may have paid already.
      const earlier = await earlierPayments(userId)
      if (!isSameUser()) return
      if (earlier === 'booked') return finish()
      if (earlier) return tell(getMessage(`${family}.error.earlier`))
      if (!isMounted()) return

      const authorization = await authorizePayment(amount)
      // Who has closed the sheet doesn't want to pay any more.
      if (!authorization?.id || !isMounted() || !isSameUser()) return
      const { id, approval_url = '' } = authorization
      keepPayment(userId, id)
      begun.current = { id, begunAt: Date.now() }
      try {
        if (!/^https?:\/\//i.test(approval_url)) throw new Error('Not a web page')
        await links.open(approval_url)
      } catch {
        tell(getMessage(`${family}.error.page`))
      }
    })

  const press = () => {
    sendEvent('recharge_paypal__confirm_charge')
    if (isAmount(amount)) void pay()
    else tell(getMessage(`${family}.error.invalidAmount`))
  }

  return (
    <>
      <Text font="headline" role="heading" aria-level={1}>
        {getMessage(`${family}.title`)}
      </Text>
      <Text color="Gray02">{getMessage(`${family}.enterPoint.title`)}</Text>
      <SheetTextInput
        aria-label={getMessage(`${family}.enterPoint.title`)}
        value={amount}
        onChangeText={setAmount}
        editable={!isRunning}
        placeholder="0"
        placeholderTextColor="#666666"
        keyboardType="number-pad"
        returnKeyType="done"
        cursorColor={theme.colors.Gray01}
        style={styles.amount}
      />
      <View style={styles.buttons}>
        <ZelButton type="border" text="Cancel" onPress={close} containerStyle={styles.cancel} />
        <ZelButton
          type="primary"
          text={getMessage(`${family}.rechargeBtn`)}
          disabled={!amount}
          isLoading={isRunning}
          onPress={amount ? press : undefined}
          containerStyle={styles.pay}
        />
      </View>
      <WalletRuleContainer />
    </>
  )
}

const content = { gap: spacing.spacing_15, padding: spacing.spacing_20 }

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    amount: {
      ...typography.display1,
      paddingVertical: spacing.spacing_10,
      borderBottomWidth: 1,
      borderColor: colors.Gray05,
      color: colors.Gray01,
      outlineWidth: 0,
    },
    buttons: { flexDirection: 'row', gap: spacing.spacing_10 },
    cancel: { flex: 3 },
    pay: { flex: 7 },
  })
