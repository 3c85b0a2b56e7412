import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { showToast } from '@/core/feedback/showToast'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import { usePaymentPage } from '@/features/copy/shared/usePaymentPage'
import { textsOf } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import { Shortcut } from '../shared/own/Shortcut'
import { useBlockCopyLeading } from '../shared/useBlockCopyLeading'

const text = textsOf('CopyTrading.Leading')

const openPayments = () => {
  sendEvent('copyTrading_tab__leading_payment_item_pressed')
  navigate(SCREEN.LeadingPaymentHistory)
}

/** What all leading keys have brought and may bring, and the ways on from there. */
export function LeadingSummary() {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const { leader } = useCopyLeader()
  const { isBlockedUser, getBlockUntilText } = useBlockCopyLeading()
  const { openPaymentPage, isOpening } = usePaymentPage()

  const addLeader = () => {
    sendEvent('copyTrading_tab__leading_add_leader_item_pressed')
    if (isBlockedUser()) showToast({ type: 'default', text: getBlockUntilText() })
    else navigate(SCREEN.SelectKey)
  }
  const openWallet = () => {
    sendEvent('copyTrading_tab__leading_wallet_item_pressed')
    void openPaymentPage('account/wallet')
  }
  return (
    <View style={styles.summary}>
      <View style={styles.incomes}>
        <Text color="Brown_Shade">{text('total.income')}</Text>
        <Text
          font="display1"
          color="Brown_Shade"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.amount}
        >
          {displayBalance(currency, leader?.total_paid)}
        </Text>
        <View style={styles.label}>
          <Text color="Brown_Shade">{text('expected.income')}</Text>
          <ZelTooltip
            id="referral_profitable"
            title={text('expected.income.tooltip.title')}
            content={text('expected.income.tooltip.desc')}
          >
            <Icon name="info" size={16} color={colors.Brown_Shade} />
          </ZelTooltip>
        </View>
        <Text font="display3" color="Brown">
          ≈{displayBalance(currency, Math.max(leader?.pending_pay ?? 0, 0))}
        </Text>
      </View>
      <View style={styles.shortcuts}>
        <Shortcut
          icon="user-plus"
          label={text('add.leader')}
          isOff={isBlockedUser()}
          onPress={addLeader}
        />
        <Shortcut icon="clock" label={text('payment.history')} onPress={openPayments} />
        <Shortcut icon="wallet" label={text('wallet')} isLoading={isOpening} onPress={openWallet} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  summary: { gap: spacing.spacing_30 },
  incomes: { alignItems: 'center', gap: spacing.spacing_05 },
  amount: { maxWidth: '100%', marginBottom: spacing.spacing_05 },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  shortcuts: { flexDirection: 'row' },
})
