import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { ZelButton, type ButtonType } from '@/ui/ZelButton/ZelButton'

type Props = {
  cancelType?: ButtonType
  onCancel: () => void
  type?: ButtonType
  text: string
  isBusy: boolean
  /** Whether the change is on its way: then there is nothing left to cancel. */
  isSent?: boolean
  /** Absent while it can't be done. */
  onPress?: () => void
}

/** The end of a page that changes a key: nothing, or the change. */
export const PageButtons = ({
  cancelType = 'fill',
  onCancel,
  type = 'primary',
  text,
  isBusy,
  isSent = isBusy,
  onPress,
}: Props) => (
  <View style={styles.row}>
    <ZelButton
      type={cancelType}
      widthSize="full"
      text={getMessage('ApiList.ApiBottom.ApiEdit.cancel.title')}
      disabled={isSent}
      onPress={isSent ? undefined : onCancel}
    />
    <ZelButton
      type={type}
      widthSize="full"
      text={text}
      isLoading={isBusy}
      disabled={!onPress}
      onPress={isSent ? undefined : onPress}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.spacing_10 },
})
