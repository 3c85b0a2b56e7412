/*
 * Places a cancel and a delete button side by side and passes their texts, presses and states
 * straight through, keeping none itself.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Props = {
  cancelText: string
  deleteText: string
  onCancel: () => void
  onDelete?: () => void
  disabled?: boolean
  isLoading?: boolean
}

export const DeleteAccountButtons = ({
  cancelText,
  deleteText,
  onCancel,
  onDelete,
  disabled,
  isLoading,
}: Props) => (
  <View style={styles.row}>
    <ZelButton type="border" text={cancelText} onPress={onCancel} containerStyle={styles.cancel} />
    <ZelButton
      type="danger"
      text={deleteText}
      disabled={disabled}
      isLoading={isLoading}
      onPress={onDelete}
      containerStyle={styles.delete}
    />
  </View>
)

/**
 * The flex values split what the gap leaves 3 to 7: of 300 points, cancel gets 90 and delete 210.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.spacing_10 },
  cancel: { flex: 3 },
  delete: { flex: 7 },
})
