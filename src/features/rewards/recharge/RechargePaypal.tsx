import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { appState } from '@/core/device/appState'
import { links } from '@/core/device/links'
import { Alert } from '@/core/feedback/Alert'
import { showToast } from '@/core/feedback/showToast'
import { failureText, tellOfFailure, UnknownEnd } from '@/core/http/results'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView, SheetTextInput } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { keepPayment, openPaymentsOf, type OpenPayment } from '../queries/openPayments'
import {
  authorizePayment,
  checkPayment,
  earlierPayments,
  useIsAuthorizing,
} from '../queries/paypal'
import { WalletRuleContainer } from './WalletRuleContainer'

const textOf = textsOf('Recharge.RechargePaypal')

/** The library for decimals takes more for a number: other bases and exponents. */
const isAmount = (text: string) => /^\d+(\.\d{1,2})?$/.test(text)

const tell = (message: string) =>
  Alert.show({ pageName: 'recharge_paypal', title: getMessage('info.title'), message })

/** Without an answer there is no page to pay on either. */
const tellOfNoPage = (failure: unknown) =>
  failure instanceof UnknownEnd ? tell(textOf('error.page')) : tellOfFailure(failure)

type Props = {
  sheet: Sheet
  amount: string
  setAmount: (amount: string) => void
  /** The payment that the user was sent to PayPal for, with this amount. */
  begun?: OpenPayment
  setBegun: (payment?: OpenPayment) => void
}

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

type PaymentProps = Omit<Props, 'sheet'> & { close: () => void }

function Payment({ amount, setAmount, begun, setBegun, close }: PaymentProps) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { isRunning, run } = useOneAtATime()
  const isBusy = useIsAuthorizing() || isRunning
  const isMounted = useIsMounted()
  const [isSameUser] = useState(rememberUser)

  const empty = () => {
    setBegun(undefined)
    setAmount('')
  }
  const finish = () => {
    empty()
    close()
    showToast({ type: 'default', iconType: 'success', text: textOf('booked') })
  }

  const lookAfter = useEffectEvent(() =>
    run(async () => {
      if (!begun || !isSameUser()) return
      const state = await checkPayment(signedInId(), begun)
      if (state === 'booked') return finish()
      if (!isMounted()) return
      tell('silence' in state ? failureText(state.silence) : textOf('error.unbooked'))
    }),
  )
  useEffect(
    () =>
      appState.listen(state => {
        if (state === 'active') void lookAfter()
      }),
    [],
  )

  // It may have been booked while the sheet was closed.
  const lookBack = useEffectEvent(() => {
    if (begun && !openPaymentsOf(signedInId()).some(({ id }) => id === begun.id)) empty()
  })
  useEffect(() => lookBack(), [])

  const pay = () =>
    run(async () => {
      const userId = signedInId()
      // Whoever presses again may have paid already.
      const earlier = await earlierPayments(userId)
      if (!isSameUser()) return
      if (earlier === 'booked') return finish()
      if (earlier) return tell(textOf('error.earlier'))
      if (!isMounted()) return

      const authorization = await authorizePayment(amount, tellOfNoPage)
      // Who has closed the sheet doesn't want to pay any more.
      if (!authorization?.id || !isMounted() || !isSameUser()) return
      const { id, approval_url = '' } = authorization
      keepPayment(userId, id)
      setBegun({ id, begunAt: Date.now() })
      try {
        if (!/^https?:\/\//i.test(approval_url)) throw new Error('Not a web page')
        await links.open(approval_url)
      } catch {
        tell(textOf('error.page'))
      }
    })

  const press = () => {
    sendEvent('recharge_paypal__confirm_charge')
    if (isAmount(amount)) void pay()
    else tell(textOf('error.invalidAmount'))
  }

  return (
    <>
      <Text font="headline" role="heading" aria-level={1}>
        {textOf('title')}
      </Text>
      <Text color="Gray02">{textOf('enterPoint.title')}</Text>
      <SheetTextInput
        aria-label={textOf('enterPoint.title')}
        value={amount}
        onChangeText={setAmount}
        editable={!isBusy}
        placeholder="0"
        placeholderTextColor="#666666"
        keyboardType="number-pad"
        returnKeyType="done"
        cursorColor={theme.colors.Gray01}
        style={styles.amount}
      />
      <ActionButtons
        isWide
        cancelText="Cancel"
        onCancel={close}
        text={textOf('rechargeBtn')}
        isBusy={isBusy}
        isSent={false}
        onPress={amount ? press : undefined}
      />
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
  })
