import { StyleSheet } from 'react-native'
import { ActionButtons } from '../ActionButtons/ActionButtons'
import { ZelTextInput } from '../ZelTextInput/ZelTextInput'

type Props = {
  placeholder: string
  value: string
  onChangeText: (text: string) => void
  cancelText: string
  submitText: string
  /** Until that has ended, the text and the way out stand still. */
  isSending: boolean
  onCancel: () => void
  onSubmit: () => void
}

/** What somebody is asked to say in their own words, in a sheet. */
export const WrittenAnswer = ({
  cancelText,
  submitText,
  isSending,
  onCancel,
  onSubmit,
  ...field
}: Props) => (
  <>
    <ZelTextInput
      {...field}
      multiline
      editable={!isSending}
      textAlignVertical="top"
      textInputStyle={styles.field}
    />
    <ActionButtons
      cancelText={cancelText}
      onCancel={onCancel}
      text={submitText}
      isBusy={isSending}
      onPress={onSubmit}
    />
  </>
)

const styles = StyleSheet.create({
  field: { minHeight: 180, maxHeight: 220 },
})
