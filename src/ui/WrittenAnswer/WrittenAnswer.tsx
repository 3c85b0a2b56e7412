import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { ZelButton } from '../ZelButton/ZelButton'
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
    <View style={styles.buttons}>
      <ZelButton
        type="border"
        widthSize="full"
        text={cancelText}
        disabled={isSending}
        onPress={isSending ? undefined : onCancel}
      />
      <ZelButton
        type="primary"
        widthSize="full"
        text={submitText}
        isLoading={isSending}
        onPress={onSubmit}
      />
    </View>
  </>
)

const styles = StyleSheet.create({
  field: { minHeight: 180, maxHeight: 220 },
  buttons: { flexDirection: 'row', gap: spacing.spacing_10 },
})
