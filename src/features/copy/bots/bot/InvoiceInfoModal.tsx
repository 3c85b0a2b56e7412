import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { textsOf } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { BillingDrawing } from './BillingDrawing'

const text = textsOf('Copybot.Copybot.trading.invoiceInfoModal')

/** Explains when copying is billed, and how it is paid. */
export function InvoiceInfoModal({ sheet }: { sheet: Sheet }) {
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Invoice Info Modal"
      title={text('title')}
      contentStyle={styles.content}
    >
      <Text style={styles.text}>{text('content.header')}</Text>
      <BillingDrawing />
      <Text font="bodyMedium1_Bold" style={styles.title}>
        {text('expected.title')}
      </Text>
      <Text color="Gray02" style={styles.text}>
        {text('expected.desc')}
      </Text>
      <Text font="bodyMedium1_Bold" style={styles.title}>
        {text('prepay.title')}
      </Text>
      <Text color="Gray02" style={styles.text}>
        {text('prepay.desc')}
      </Text>
      <TagStyleText font="bodySmall" color="Gray02" style={[styles.text, styles.title]}>
        {text('see.more')}
      </TagStyleText>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing.spacing_05, padding: spacing.spacing_20 },
  title: { marginTop: spacing.spacing_10, textAlign: 'center' },
  text: { textAlign: 'center' },
})
