import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { BillingDrawing } from './BillingDrawing'

/** Explains when copying is billed, and how it is paid. */
export function InvoiceInfoModal({ sheet }: { sheet: Sheet }) {
  const family = 'Copybot.Copybot.trading.invoiceInfoModal'
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Invoice Info Modal"
      title={getMessage(`${family}.title`)}
      contentStyle={styles.content}
    >
      <Text style={styles.text}>{getMessage(`${family}.content.header`)}</Text>
      <BillingDrawing />
      <Text font="bodyMedium1_Bold" style={styles.title}>
        {getMessage(`${family}.expected.title`)}
      </Text>
      <Text color="Gray02" style={styles.text}>
        {getMessage(`${family}.expected.desc`)}
      </Text>
      <Text font="bodyMedium1_Bold" style={styles.title}>
        {getMessage(`${family}.prepay.title`)}
      </Text>
      <Text color="Gray02" style={styles.text}>
        {getMessage(`${family}.prepay.desc`)}
      </Text>
      <TagStyleText font="bodySmall" color="Gray02" style={[styles.text, styles.title]}>
        {getMessage(`${family}.see.more`)}
      </TagStyleText>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing.spacing_05, padding: spacing.spacing_20 },
  title: { marginTop: spacing.spacing_10, textAlign: 'center' },
  text: { textAlign: 'center' },
})
