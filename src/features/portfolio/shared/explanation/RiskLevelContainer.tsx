/*
 * Explains the risk level with a title, a text and a legend of three sample chips. Labels and
 * colours are both listed from low to high, and the legend's index links them, so reordering one
 * list means reordering the other.
 */
import { getMessage } from '@/i18n/getMessage'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { Text } from '@/ui/Text/Text'
import { LevelChip } from '../LevelChip'
import { Legend } from './Legend'

export const RiskLevelContainer = () => (
  <>
    <ModalTitle title={getMessage('CopyTrading.Component.RiskLevelModal.title')} />
    <Text>{getMessage('CopyTrading.Component.RiskLevelModal.desc')}</Text>
    <Legend
      labels={[
        getMessage('components.ExplanationModal.guides.RiskLevel.low'),
        getMessage('components.ExplanationModal.guides.RiskLevel.moderate'),
        getMessage('components.ExplanationModal.guides.RiskLevel.high'),
      ]}
      chipOf={level => (
        <LevelChip
          text={getMessage('CopyTrading.Component.RiskLevel.text')}
          level={level}
          colors={['Primary', 'Tag_Yellow', 'Red_Shade']}
        />
      )}
    />
  </>
)
