import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { MainTabs, type ScreenProps } from '@/app/routes'
import { Alert } from '@/core/feedback/Alert'
import { showToast } from '@/core/feedback/showToast'
import { textAbout } from '@/core/feedback/tellOfSuccess'
import { leaveStack } from '@/core/navigation/leaveStack'
import { navigationResetWithScreen } from '@/core/navigation/navigation'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { ENGLISH_CHANNEL, KOREAN_CHANNEL, usePreferences } from '@/core/storage/usePreferences'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Loading } from '@/ui/Loading/Loading'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { ZelKeyboardAvoidingView } from '@/ui/ZelKeyboardAvoidingView/ZelKeyboardAvoidingView'
import { PostVisibility, type PostWriteRequest } from '../api/posts'
import { aboutText } from '../queries/aboutText'
import { mutateCreatePost, mutateEditPost } from '../queries/writing'
import { openingOf } from './opening'
import { PostDailyReport } from './PostDailyReport'
import { PostEditorFeatures } from './PostEditorFeatures'
import { PostEditorInputContainer } from './PostEditorInputContainer'
import { usePictures } from './usePictures'

type Props = ScreenProps<'TimelinePostEditorContainer'>

/** Writes a new post, or changes one of the user's own. */
export function TimelinePostEditorContainer({ navigation, route }: Props) {
  // What it was opened for stays, whoever asks for it again.
  const [{ edited, images: addresses }] = useState(() => openingOf(route.params))
  const { pageType } = openingOf(route.params)
  const { me, getName } = useMe()
  const preference = usePreferences().Channel

  const [title, setTitle] = useState(edited?.postTitle ?? '')
  const [content, setContent] = useState(edited?.content ?? '')
  // 0 is private.
  const [visibility, setVisibility] = useState(edited?.visibility ?? PostVisibility.public)
  const [chosenChannel, setChosenChannel] = useState(
    edited && (edited.channel === KOREAN_CHANNEL.code ? KOREAN_CHANNEL : ENGLISH_CHANNEL),
  )
  const channel = chosenChannel ?? preference.channel
  const { images, whenArrived, ...pictures } = usePictures(addresses)

  const [isSameUser] = useState(rememberUser)
  const isOpen = useIsMounted()
  const isPosted = useRef(false)
  const { isRunning: isSending, run } = useOneAtATime()
  useLogEnterPage('Post editor')

  /** Says what is missing. */
  const isComplete = () => {
    if (title || content) return true
    const mode = edited ? 'edit' : 'write'
    const lack = images.length > 0 ? 'enter.title.content' : 'empty'
    Alert.show({
      pageName: 'timeline_edit_no_content',
      isOfScreen: true,
      title: getMessage('error.title'),
      message: getMessage(`Timeline.PostEditor.error.${mode}.fail.${lack}`),
    })
    return false
  }

  const send = async () => {
    const addressesOfAll = await whenArrived()
    // A request takes the token of its moment.
    if (!addressesOfAll || !isSameUser()) return false
    if (!isOpen()) {
      const text = getMessage('Timeline.PostEditor.error.left')
      showToast({ iconType: 'error', text: textAbout(text, aboutText(title || content).name) })
      return false
    }
    const request: PostWriteRequest = {
      type: 'post',
      channel: channel.code,
      isChangedChannel: channel.code !== edited?.channel,
      visibility,
      isChangedVisibility: visibility !== edited?.visibility,
      writer: {
        id: signedInId(),
        name: getName() ?? '',
        thumbnail: me?.thumbnail,
        status: me?.status,
      },
      ...(title && { title }),
      ...(content && { content }),
      ...(addressesOfAll.length > 0 && { images: addressesOfAll }),
    }
    return edited
      ? mutateEditPost(route.key, { ...request, id: edited.id })
      : mutateCreatePost(route.key, request)
  }

  const onPost = () =>
    run(async () => {
      if (isPosted.current) return
      sendEvent('post_editor__confirm', {
        title,
        content,
        visibility,
        page_type: edited ? 'edit' : 'new',
      })
      if (!isComplete() || !(await send())) return
      isPosted.current = true
      if (!isSameUser()) return
      preference.setChannel(channel)
      const isInFront = isOpen() && navigation.isFocused()
      if (isInFront && pageType === 'timeline') navigationResetWithScreen(MainTabs.Timeline)
      else leaveStack(navigation)
    })

  const press = useEffectEvent(() => void onPost())
  const isEdit = edited !== undefined
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <PostButton isEdit={isEdit} isSending={isSending} onPress={() => press()} />
      ),
    })
  }, [navigation, isEdit, isSending])

  return (
    <ZelKeyboardAvoidingView>
      <PostEditorInputContainer
        title={title}
        setTitle={setTitle}
        content={content}
        setContent={setContent}
        formerLength={edited?.content?.length ?? 0}
        images={images}
        removeImage={pictures.removeImage}
        isSending={isSending}
      />
      <PostDailyReport
        isDisabledUploadImages={pictures.isDisabledUploadImages}
        handleUploadImageState={pictures.handleUploadImageState}
        isSending={isSending}
      />
      <PostEditorFeatures
        visibility={visibility}
        setVisibility={setVisibility}
        channel={channel}
        onChannelChange={setChosenChannel}
        isDisabledUploadImages={pictures.isDisabledUploadImages}
        handleUploadImageState={pictures.handleUploadImageState}
        isSending={isSending}
      />
    </ZelKeyboardAvoidingView>
  )
}

type ButtonProps = { isEdit: boolean; isSending: boolean; onPress: () => void }

function PostButton({ isEdit, isSending, onPress }: ButtonProps) {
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
