/*
 * Shows a single invoice from top to bottom: head, amounts, then share. The outer component only
 * checks the route for an id, and the inner one loads the invoice and passes the same object to
 * each section.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useCacheInvoice } from '@/features/copy/shared/queries/invoices'
import { Divider } from '@/ui/Divider/Divider'
import { Loaded } from '@/ui/Loaded/Loaded'
import { phoneWide } from '@/ui/shared/phoneWide'
import { InvoiceAmounts } from './InvoiceAmounts'
import { InvoiceHead } from './InvoiceHead'
import { InvoicePlaceholder } from './InvoicePlaceholder'
import { InvoiceShare } from './InvoiceShare'

/** One invoice: what is asked for, what was paid, and how the amount comes about. */
export function Invoice({ route }: ScreenProps<'Invoice'>) {
  const id = route.params?.id
  // The page is a component of its own because hooks can't be called conditionally. Without an id
  // nothing is loaded, no visit is logged and the screen stays blank.
  return id ? <InvoicePage id={id} /> : null
}

function InvoicePage({ id }: { id: string }) {
  const load = useCacheInvoice(id)
  useLogEnterPage('Invoice')
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Loaded load={load} placeholder={<InvoicePlaceholder />}>
        {invoice => (
          <>
            <InvoiceHead invoice={invoice} />
            <View style={styles.lines}>
              <Divider />
              <Divider />
            </View>
            <InvoiceAmounts invoice={invoice} />
            <Divider />
            <InvoiceShare invoice={invoice} />
          </>
        )}
      </Loaded>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { ...phoneWide, gap: spacing.spacing_20, padding: spacing.spacing_20 },
  lines: { gap: spacing.spacing_03 },
})
