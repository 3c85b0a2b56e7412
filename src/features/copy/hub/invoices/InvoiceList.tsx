import { FlashList } from '@shopify/flash-list'
import { ScrollView, StyleSheet } from 'react-native'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { useCacheInvoiceList } from '@/features/copy/shared/queries/invoices'
import { InvoiceDrawing } from './InvoiceDrawing'
import { InvoiceItem, InvoiceItemPlaceholder } from './InvoiceItem'
import { InvoiceListEmpty } from './InvoiceListEmpty'
import { InvoiceListHeader } from './InvoiceListHeader'
import { InvoiceListPendingSection } from './InvoiceListPendingSection'
import { historyRows } from './rows'
import { SectionTitle } from './SectionTitle'

const placeholders = (
  <>
    <InvoiceItemPlaceholder />
    <InvoiceItemPlaceholder />
  </>
)

/** What the user has to pay to leaders, and has paid. */
export function InvoiceList() {
  const {
    invoiceList,
    invoiceListRefetch,
    isLoadingInvoiceList,
    invoiceListFailure,
    pendingInvoiceList,
    pendingInvoiceListRefetcher,
    isLoadingPendingInvoiceList,
    pendingInvoiceListFailure,
  } = useCacheInvoiceList()
  useLogEnterPage('Invoice List')
  const reload = () => Promise.all([invoiceListRefetch(), pendingInvoiceListRefetcher()])

  // A list that isn't there may hold anything.
  if (invoiceList?.length === 0 && pendingInvoiceList?.length === 0) return <NoInvoices />

  const renderUnpaid = () => {
    if (pendingInvoiceList) {
      return (
        <>
          <InvoiceListHeader pendingInvoiceList={pendingInvoiceList} />
          <InvoiceListPendingSection pendingInvoiceList={pendingInvoiceList} />
        </>
      )
    }
    if (!pendingInvoiceListFailure) return placeholders
    return (
      <LoadFailed failure={pendingInvoiceListFailure} onTryAgain={pendingInvoiceListRefetcher} />
    )
  }
  const renderNoHistory = () => {
    if (invoiceListFailure) return <LoadFailed failure={invoiceListFailure} onTryAgain={reload} />
    if (isLoadingInvoiceList) return placeholders
    return <InvoiceListEmpty text={getMessage('Invoice.InvoiceList.history.empty')} />
  }
  return (
    <FlashList
      data={historyRows(invoiceList ?? [])}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <InvoiceItem {...item} />}
      ListHeaderComponent={
        // While neither list is there, one view speaks for both.
        invoiceList || pendingInvoiceList ? (
          <>
            {renderUnpaid()}
            <SectionTitle text={getMessage('Invoice.InvoiceList.history.title')} />
          </>
        ) : null
      }
      ListEmptyComponent={<>{renderNoHistory()}</>}
      refreshControl={
        <RefreshControl
          refreshing={isLoadingInvoiceList && isLoadingPendingInvoiceList}
          onRefresh={() => void reload()}
        />
      }
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    />
  )
}

const NoInvoices = () => (
  <ScrollView contentContainerStyle={styles.none}>
    <InvoiceDrawing />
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
