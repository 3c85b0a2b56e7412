/*
 * Combines two queries in one scrolling page: the pending invoices fill the header, and the
 * history fills the list below it. The history is held back until the pending query has answered
 * or failed, and a reload always asks for both. When both lists are known to be empty, a single
 * view replaces the page.
 */
import { ScrollView, StyleSheet } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useCacheInvoiceList } from '@/features/copy/shared/queries/invoices'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { PageList } from '@/ui/PageList/PageList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useEffectAfterMount } from '@/ui/shared/useEffectAfterMount'
import { Text } from '@/ui/Text/Text'
import { InvoiceItem, InvoiceItemPlaceholder } from './InvoiceItem'
import { InvoiceListEmpty } from './InvoiceListEmpty'
import { InvoiceListHeader } from './InvoiceListHeader'
import { InvoiceListPendingSection } from './InvoiceListPendingSection'
import { PaidInvoiceDrawing } from './PaidInvoiceDrawing'
import { historyRows } from './rows'
import { SectionTitle } from './SectionTitle'

/** What the user has to pay to leaders, and has paid. */
export function InvoiceList({ route }: ScreenProps<'InvoiceList'>) {
  const { all, pending, isLoadingInvoiceList, isLoadingPendingInvoiceList } = useCacheInvoiceList()
  useLogEnterPage('Invoice List')
  // Refetches both, because a payment can move an invoice from one list to the other. Pulling,
  // retrying and new route params all come through here.
  const reload = () => Promise.all([all.refetch(), pending.refetch()])
  // A notification leads here also when the list is open, and tells of an invoice that it lacks.
  useEffectAfterMount(() => void reload(), [route.params])

  // A list that isn't there may hold anything.
  if (all.data?.length === 0 && pending.data?.length === 0) return <NoInvoices />

  const placeholder = <InvoiceItemPlaceholder />
  // The paid ones stand below the others, and must not sink under the finger.
  const isPlaced = Boolean(pending.data ?? pending.failure)
  return (
    <PageList
      load={{
        data: isPlaced && all.data ? historyRows(all.data) : undefined,
        failure: isPlaced ? all.failure : undefined,
        refetch: reload,
      }}
      placeholder={placeholder}
      empty={<InvoiceListEmpty text={getMessage('Invoice.InvoiceList.history.empty')} />}
      renderItem={({ item }) => <InvoiceItem {...item} />}
      header={
        // While neither list is there, one view speaks for both.
        isPlaced && (all.data || pending.data) ? (
          <>
            <Loaded load={pending} placeholder={placeholder}>
              {unpaid => (
                <>
                  <InvoiceListHeader pendingInvoiceList={unpaid} />
                  {unpaid.length > 0 && <InvoiceListPendingSection pendingInvoiceList={unpaid} />}
                </>
              )}
            </Loaded>
            <SectionTitle text={getMessage('Invoice.InvoiceList.history.title')} />
          </>
        ) : null
      }
      refreshControl={
        <RefreshControl
          refreshing={isLoadingInvoiceList && isLoadingPendingInvoiceList}
          onRefresh={() => void reload()}
        />
      }
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * A scroll view rather than a plain one, so the text can still be reached on a low screen. Its
 * content grows to the full height, which is what centres it.
 */
const NoInvoices = () => (
  <ScrollView contentContainerStyle={styles.none}>
    <PaidInvoiceDrawing />
    <Text font="headline" role="heading" aria-level={2}>
      {getMessage('Invoice.InvoiceList.empty.title')}
    </Text>
    <Text color="Gray02" style={styles.text}>
      {getMessage('Invoice.InvoiceList.empty.desc')}
    </Text>
  </ScrollView>
)

const styles = StyleSheet.create({
  content: { ...phoneWide, paddingVertical: spacing.spacing_20 },
  none: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_20,
  },
  text: { textAlign: 'center' },
})
