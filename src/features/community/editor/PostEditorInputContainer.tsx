import { ScrollView, StyleSheet, View } from 'react-native'
import { MAX_POST_CONTENT_LENGTH } from '@/core/config/constants'
import { spacing } from '@/core/theme/theme'
import { boldWeight } from '@/core/theme/typography'
import { getMessage } from '@/i18n/getMessage'
import type { UploadingImage } from '@/ui/ImageUploader/ImageUploader'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { PostEditorImagesContainer } from './PostEditorImagesContainer'

const MOST_TYPED = MAX_POST_CONTENT_LENGTH + 1

type Props = {
  title: string
  setTitle: (title: string) => void
  content: string
  setContent: (content: string) => void
  images: UploadingImage[]
  removeImage: (image: UploadingImage) => void
  /** What is shown is being sent, and stands still. */
  isSending: boolean
}

/** What a post says and shows. */
export function PostEditorInputContainer({
  title,
  setTitle,
  content,
  setContent,
  images,
  removeImage,
  isSending,
}: Props) {
  const isTooLong = content.length > MAX_POST_CONTENT_LENGTH
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <ZelTextInput
          editable={!isSending}
          placeholder={getMessage('Timeline.PostEditor.title.placeholder')}
          value={title}
          onChangeText={setTitle}
          inputContainerStyle={styles.frame}
          textInputStyle={styles.title}
        />
        <ZelTextInput
          multiline
          scrollEnabled={false}
          editable={!isSending}
          textAlignVertical="top"
          placeholder={getMessage('Timeline.PostEditor.content.placeholder')}
          // Typing ends at one more than may be, so that it can be seen. A longer text that is pasted comes whole.
          maxLength={content.length === MOST_TYPED ? MOST_TYPED : undefined}
          value={content}
          onChangeText={setContent}
          inputContainerStyle={styles.frame}
          textInputStyle={styles.content}
        />
        <PostEditorImagesContainer
          images={images}
          removeImage={isSending ? undefined : removeImage}
        />
      </ScrollView>
      <View style={styles.counter}>
        <Text font="caption1" color="Gray02">
          <Text font="caption1" color={isTooLong ? 'Red_Shade' : 'Gray02'} style={styles.count}>
            {content.length}
          </Text>
          /{MAX_POST_CONTENT_LENGTH}
        </Text>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  page: { ...phoneWide, flexGrow: 1, paddingVertical: spacing.spacing_10 },
  frame: { borderWidth: 0, backgroundColor: 'transparent', paddingHorizontal: spacing.spacing_20 },
  title: { fontWeight: boldWeight },
  content: { minHeight: 250 },
  counter: {
    ...phoneWide,
    alignItems: 'flex-end',
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_05,
  },
  count: { fontWeight: boldWeight },
})
