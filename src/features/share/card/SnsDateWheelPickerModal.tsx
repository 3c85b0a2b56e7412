import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { WheelPicker } from '@/ui/WheelPicker/WheelPicker'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelTouchOpacityButton } from '@/ui/ZelTouchOpacityButton/ZelTouchOpacityButton'
import { changeCard, readCard, type Card } from './card'
import { periodLabel } from './periodLabel'
import { cardPeriods } from './settings'

type Props = { sheet: Sheet; card: Card }

/** Chooses how far back the card looks. */
export const SnsDateWheelPickerModal = ({ sheet, card }: Props) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="SNS Date Picker"
    enablePanDownToClose={false}
    enableContentPanningGesture={false}
    contentStyle={styles.content}
  >
    <Wheel card={card} close={sheet.close} />
  </ZelBottomSheetModal>
)

function Wheel({ card, close }: { card: Card; close: () => void }) {
  const [first] = useState(() => Math.max(0, cardPeriods.indexOf(readCard(card, 'duringDate'))))
  const [index, setIndex] = useState(first)
  const cancel = () => {
    sendEvent('sns_share__date_picker_cancel_pressed')
    close()
  }
  const confirm = () => {
    const date = cardPeriods[index] ?? '30'
    sendEvent('sns_share__date_picker_confirm_pressed', { date })
    changeCard(card, 'duringDate', date)
    close()
  }
  return (
    <>
      <View style={styles.bar}>
        <ZelTouchOpacityButton hitSlop={10} onPress={cancel}>
          <Text font="bodyMedium1_Bold">{getMessage('LastDatePicker.cancel.text')}</Text>
        </ZelTouchOpacityButton>
        <ZelTouchOpacityButton hitSlop={10} onPress={confirm}>
          <Text font="bodyMedium1_Bold" color="Primary_Shade">
            {getMessage('LastDatePicker.confirm.text')}
          </Text>
        </ZelTouchOpacityButton>
      </View>
      <WheelPicker
        aria-label={getMessage('SnsCardEditModal.date.title')}
        texts={cardPeriods.map(periodLabel)}
        initialIndex={first}
        onChange={setIndex}
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
  bar: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing.spacing_30 },
})
