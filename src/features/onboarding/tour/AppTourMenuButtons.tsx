import { StyleSheet, View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { ButtonText } from './ButtonText'

type Props = {
  isFirst: boolean
  isLast: boolean
  onPrevious: () => void
  onNext: () => void
  onFinish: () => void
}

/** The way on stands at the right. */
export const AppTourMenuButtons = ({ isFirst, isLast, onPrevious, onNext, onFinish }: Props) => (
  <View style={styles.row}>
    <ButtonText
      title={getMessage(`AppTour.AppTourMenuButtons.${isLast ? 'confirm' : 'next'}`)}
      font="bodyMedium2_Bold"
      color="Primary_Shade"
      onPress={isLast ? onFinish : onNext}
    />
    {!isFirst && (
      <ButtonText
        title={getMessage('AppTour.AppTourMenuButtons.prev')}
        font="bodyMedium2"
        color="Gray02"
        onPress={onPrevious}
      />
    )}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 15,
  },
})
