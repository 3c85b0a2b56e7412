import { StyleSheet, View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { Loading } from '@/ui/Loading/Loading'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { Text } from '@/ui/Text/Text'

type Props = { isEdit: boolean; isSending: boolean; onPress: () => void }

/** Sends what is written, from the editor's header. */
export function PostButton({ isEdit, isSending, onPress }: Props) {
  const text = getMessage(`Timeline.PostEditor.writePost.${isEdit ? 'editDone' : 'write'}`)
  return (
    <HeaderButton
      side="right"
      aria-label={text}
      aria-busy={isSending}
      activeOpacity={0.5}
      onPress={onPress}
    >
      <Text font="bodyMedium1_Bold" color="Primary_Shade" style={isSending && styles.unseen}>
        {text}
      </Text>
      {isSending && (
        <View style={styles.spinner}>
          <Loading isLoading size={20} />
        </View>
      )}
    </HeaderButton>
  )
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
