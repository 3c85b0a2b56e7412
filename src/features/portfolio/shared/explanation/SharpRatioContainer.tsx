/*
 * Explains the Sharpe ratio: what it is, its formula, and how accurate it can be taken to be. The
 * legend's index goes straight into the chip as its accuracy, so 0 stands under the low label and
 * 2 under the high one.
 */
import { StyleSheet } from 'react-native'
import { textsOf } from '@/i18n/getMessage'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { Text } from '@/ui/Text/Text'
import { AccuracyChip } from '../LevelChip'
import { Legend } from './Legend'
import { SharpeFormula } from './SharpeFormula'

const text = textsOf('components.ExplanationModal.guides.SharpRatio')

export const SharpRatioContainer = () => (
  <>
    <ModalTitle title={text('title')} />
    <Text>{text('desc.one')}</Text>
    <SharpeFormula />
    <Text>{text('desc.two')}</Text>
    <Text role="heading" aria-level={3} font="bodyMedium2_Bold" style={styles.subtitle}>
      {text('accuracy.title')}
    </Text>
    <Text>{text('accuracy.desc')}</Text>
    <Legend
      labels={[text('accuracy.low'), text('accuracy.fair'), text('accuracy.high')]}
      isBold
      chipOf={level => <AccuracyChip accuracy={level} />}
    />
  </>
)

const styles = StyleSheet.create({ subtitle: { textAlign: 'center' } })
