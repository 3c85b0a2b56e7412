import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

type Props = {
  sheet: Sheet
  /** In US dollars. */
  lostAmount: number
}

/** Explains why a leader isn't paid before earlier losses have been made good. */
export function LossRecoveryModal({ sheet, lostAmount }: Props) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Loss Recovery Modal"
      title={getMessage('Copybot.Copybot.LossRecoveryModal.title')}
      contentStyle={styles.content}
    >
      <View style={[styles.loss, { borderColor: colors.Gray06 }]}>
        <Text font="bodyMedium1_Bold" color="Blue_Shade">
          {getMessage('Copybot.Copybot.LossRecoveryModal.amount')}
        </Text>
        <Text font="bodyMedium1_Bold" color="Blue_Shade" style={styles.amount}>
          {displayBalance(currency, lostAmount)}
        </Text>
      </View>
      <Text font="bodyMedium2_Bold">{getMessage('Copybot.Copybot.LossRecoveryModal.word')}</Text>
      <Text color="Gray02">{getMessage('Copybot.Copybot.LossRecoveryModal.word.dsc')}</Text>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_10, padding: spacing.spacing_20 },
  loss: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.spacing_15,
    paddingBottom: spacing.spacing_10,
    marginBottom: spacing.spacing_05,
    borderBottomWidth: 1,
  },
  amount: { flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
