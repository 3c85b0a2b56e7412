import { StyleSheet } from 'react-native'
import { textsOf } from '@/i18n/getMessage'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { Text } from '@/ui/Text/Text'
import { AccuracyChip } from '../LevelChip'
import { Legend } from './Legend'
import { SharpeFormula } from './SharpeFormula'

const textOf = textsOf('components.ExplanationModal.guides.SharpRatio')

export const SharpRatioContainer = () => (
  <>
    <ModalTitle title={textOf('title')} />
    <Text>{textOf('desc.one')}</Text>
    <SharpeFormula />
    <Text>{textOf('desc.two')}</Text>
    <Text role="heading" aria-level={3} font="bodyMedium2_Bold" style={styles.subtitle}>
      {textOf('accuracy.title')}
    </Text>
    <Text>{textOf('accuracy.desc')}</Text>
    <Legend
      labels={[textOf('accuracy.low'), textOf('accuracy.fair'), textOf('accuracy.high')]}
      isBold
      chipOf={level => <AccuracyChip accuracy={level} />}
    />
  </>
)

const styles = StyleSheet.create({ subtitle: { textAlign: 'center' } })
