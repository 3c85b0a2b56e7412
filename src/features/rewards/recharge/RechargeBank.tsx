import { StyleSheet, View } from 'react-native'
import { filled } from '@/core/query/useLoad'
import { reloadMe, useMe } from '@/core/session/useMe'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { ApiErrorView } from '@/ui/ApiErrorView/ApiErrorView'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import type { BankRecord } from '../api/wallet'
import { usePayMethods } from '../queries/wallet'
import { CopyRow } from '../shared/CopyRow'
import { WalletRuleContainer } from './WalletRuleContainer'

const text = textsOf('Recharge.RechargeBank')

/** How to fill the wallet by a bank transfer. */
export const RechargeBank = ({ sheet }: { sheet: Sheet }) => (
  <ZelBottomSheetModal sheet={sheet} name="Recharge bank" isBarVisible snapPoints={['80%', '95%']}>
    <SheetScrollView contentContainerStyle={styles.content}>
      <Transfer />
      <WalletRuleContainer />
    </SheetScrollView>
  </ZelBottomSheetModal>
)

/** Nobody is shown an account without the code by which the money is found again. */
const Transfer = () => (
  <Loaded load={filled(useMe())} placeholder={<Loading isLoading />}>
    {({ pay_code }) =>
      pay_code ? (
        <Account payCode={pay_code} />
      ) : (
        <ApiErrorView error={text('payCode.missing')} onRefresh={reloadMe} />
      )
    }
  </Loaded>
)

function Account({ payCode }: { payCode: string }) {
  return (
    <Loaded load={usePayMethods()} placeholder={<Loading isLoading />}>
      {({ bank }) =>
        bank ? (
          <Details payCode={payCode} {...bank} />
        ) : (
          <Text color="Gray02">{text('payAccount.missing')}</Text>
        )
      }
    </Loaded>
  )
}

function Details({
  payCode,
  account_name,
  account_number,
  bank_name,
}: BankRecord & { payCode: string }) {
  const { colors } = useAppTheme()
  const box = [styles.box, { backgroundColor: colors.Gray08 }]
  const toast = {
    type: 'default',
    position: 'top',
    text: text('payCode.copied.desc'),
  } as const
  return (
    <>
      <Text font="bodyTitle">{text('payCode.title')}</Text>
      <CopyRow
        name={text('payCode.title')}
        value={payCode}
        isLarge
        toast={toast}
        onPress={() => sendEvent('recharge_bank__copy_code')}
        style={box}
      />
      <Text font="bodyTitle">{text('payAccount.title')}</Text>
      <View style={styles.lines}>
        <Line label={text('payAccount.accountName.title')} value={account_name} />
        <CopyRow
          label={text('payAccount.accountNumber.title')}
          value={account_number}
          toast={toast}
          onPress={() => sendEvent('recharge_bank__copy_account_number')}
          style={box}
        />
        <Line label={text('payAccount.bankName.title')} value={bank_name} />
      </View>
      <Text font="bodyTitle">{text('payAccount.howToPay.title')}</Text>
      <Text>
        <Text weight="bold" color="Red">
          {text('payAccount.howToPay.desc.important')}
        </Text>{' '}
        {text('payAccount.howToPay.desc.info')}
      </Text>
    </>
  )
}

function Line({ label, value }: { label: string; value?: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.box, styles.line, { backgroundColor: colors.Gray08 }]}>
      <Text color="Gray02">{label}</Text>
      <Text font="bodyMedium2_Bold" style={styles.value}>
        {value || '-'}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
  lines: { gap: spacing.spacing_07 },
  box: { borderRadius: rounded.radius_10 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_15,
    minHeight: 48,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_15,
  },
  value: { flex: 1, textAlign: 'right' },
})
