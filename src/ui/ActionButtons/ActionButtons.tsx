import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { ZelButton, type ButtonType } from '../ZelButton/ZelButton'

type Props = {
  cancelText: string
  cancelType?: ButtonType
  onCancel: () => void
  text: string
  type?: ButtonType
  /** Absent while it can't be done. */
  onPress?: () => void
  /** Grey may also be what can be pressed, and says then what is missing. */
  isGrey?: boolean
  isBusy?: boolean
  /** Whether the action is on its way: then there is nothing left to cancel, nor to press. */
  isSent?: boolean
  /** The action has most of the row. */
  isWide?: boolean
  style?: StyleProp<ViewStyle>
}

/** The end of a form or a question: the way out, and beside it the action. */
export const ActionButtons = ({
  cancelText,
  cancelType = 'border',
  onCancel,
  text,
  type = 'primary',
  onPress,
  isGrey = !onPress,
  isBusy = false,
  isSent = isBusy,
  isWide = false,
  style,
}: Props) => (
  <View style={[styles.row, style]}>
    <ZelButton
      type={cancelType}
      text={cancelText}
      disabled={isSent}
      onPress={isSent ? undefined : onCancel}
      containerStyle={isWide ? styles.narrow : styles.half}
    />
    <ZelButton
      type={type}
      text={text}
      disabled={isGrey}
      isLoading={isBusy}
      onPress={isSent ? undefined : onPress}
      containerStyle={isWide ? styles.wide : styles.half}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.spacing_10 },
  half: { flex: 1 },
  narrow: { flex: 3 },
  wide: { flex: 7 },
})
