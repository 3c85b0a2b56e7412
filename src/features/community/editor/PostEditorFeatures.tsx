import { Keyboard, StyleSheet, View } from 'react-native'
import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import type { Channel } from '@/core/storage/usePreferences'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { ImageUploader, type UploadingImage } from '@/ui/ImageUploader/ImageUploader'
import { Pressable } from '@/ui/platform/Pressable'
import { useInert } from '@/ui/platform/useInert'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { PostVisibility } from '../api/posts'
import { ChannelModal } from '../shared/ChannelModal'

type Props = {
  visibility: PostVisibility
  setVisibility: (visibility: PostVisibility) => void
  channel: Channel
  onChannelChange: (channel: Channel) => void
  isDisabledUploadImages: boolean
  handleUploadImageState: (image: UploadingImage) => void
  isSending: boolean
}

/** Adds pictures to a post, and says who may read it. */
export function PostEditorFeatures({
  visibility,
  setVisibility,
  channel,
  onChannelChange,
  isDisabledUploadImages,
  handleUploadImageState,
  isSending,
}: Props) {
  const { colors } = useAppTheme()
  const channels = useBottomSheetModal()
  const isPublic = visibility === PostVisibility.public

  const openChannels = () => {
    Keyboard.dismiss()
    channels.open()
    sendEvent('post_editor__open_channel_setting')
  }
  const toggleVisibility = () => {
    const next = isPublic ? PostVisibility.private : PostVisibility.public
    setVisibility(next)
    sendEvent('post_editor__toggle_post_privacy', { visibility: PostVisibility[next] })
  }
  const picture = <Label icon="image" text={getMessage('Timeline.PostEditor.content.image')} />
  return (
    <View
      ref={useInert(isSending)}
      style={[styles.bar, { borderTopColor: colors.Gray07 }, isSending && styles.still]}
    >
      <View style={styles.place}>
        <ImageUploader
          isDisabledUploadImages={isDisabledUploadImages}
          imagePickerOpenLog={() => sendEvent('post_editor__image')}
          onStateChange={handleUploadImageState}
          onError={text => apiErrorAlert({}, text)}
        >
          {picture}
        </ImageUploader>
      </View>
      <Pressable activeOpacity={0.5} onPress={openChannels} style={styles.place}>
        <Label icon="globe" text={channel.name} />
      </Pressable>
      <Pressable activeOpacity={0.5} onPress={toggleVisibility} style={styles.place}>
        <Label
          icon={isPublic ? 'users-three' : 'lock'}
          text={getMessage(`constants.post_visibility.${isPublic ? 1 : 0}`)}
        />
      </Pressable>
      <ChannelModal sheet={channels} channel={channel} onChannelChange={onChannelChange} />
    </View>
  )
}

function Label({ icon, text }: { icon: IconName; text: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.label}>
      <Icon name={icon} size={14} color={colors.Gray02} />
      <Text
        font="caption1"
        color="Gray02"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.text}
      >
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { ...phoneWide, flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  still: { opacity: 0.4, pointerEvents: 'none' },
  // As wide as their texts, so that the longest gets no closer to the edge.
  place: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  label: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_05,
  },
  text: { flexShrink: 1 },
})
