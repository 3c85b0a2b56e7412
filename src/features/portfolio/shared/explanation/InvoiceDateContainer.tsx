/*
 * Explains the invoice date with a title, a text that can lead to the copy trading guides, and a
 * drawing of a week that ends in an invoice.
 */
import { StyleSheet } from 'react-native'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openIntercom } from '@/core/links/openWeb'
import { getMessage } from '@/i18n/getMessage'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { InvoiceDateDrawing } from './InvoiceDateDrawing'

export function InvoiceDateContainer() {
  // The description and the pointer to the guides are joined with nothing between them, so any
  // space or line break has to be part of the messages.
  return (
    <>
      <ModalTitle title={getMessage('components.ExplanationModal.guides.invoice.date.title')} />
      <TagStyleText
        font="bodyMedium2"
        color="Gray01"
        style={styles.text}
        onPress={() => openIntercom(serviceLinks.copyTradingGuides)}
      >
        {getMessage('components.ExplanationModal.guides.invoice.date.desc') +
          getMessage('components.ExplanationModal.guides.invoice.date.faq.more')}
      </TagStyleText>
      <InvoiceDateDrawing />
    </>
  )
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } })
