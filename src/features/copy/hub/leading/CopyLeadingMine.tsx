import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { QuestionsRow } from '../shared/own/QuestionsRow'
import { LeadingList } from './LeadingList'
import { LeadingSummary } from './LeadingSummary'

/** For whoever leads copiers or was paid for it: what that brings, and the keys that lead. */
export const CopyLeadingMine = () => (
  <View style={styles.page}>
    <LeadingSummary />
    <LeadingList />
    <QuestionsRow
      question={getMessage('CopyTrading.Leading.List.faq.text')}
      title={getMessage('CopyTrading.Leading.List.faq.text2')}
    />
  </View>
)

const styles = StyleSheet.create({ page: { gap: spacing.spacing_30 } })
