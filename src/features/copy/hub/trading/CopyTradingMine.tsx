import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { QuestionsRow } from '../shared/own/QuestionsRow'
import { TradingBotList } from './TradingBotList'
import { TradingSummary } from './TradingSummary'

/** For whoever copies leaders or has done so: their copy bots, and what these ask of them today. */
export const CopyTradingMine = () => (
  <View style={styles.page}>
    <TradingSummary />
    <TradingBotList />
    <QuestionsRow
      question={getMessage('CopyTrading.Trading.List.faq.text')}
      title={getMessage('CopyTrading.Trading.List.faq.text2')}
    />
  </View>
)

const styles = StyleSheet.create({ page: { gap: spacing.spacing_30 } })
