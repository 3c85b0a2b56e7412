import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { MainTabs, type ScreenProps } from '@/app/routes'
import { screenAlert } from '@/core/feedback/screenAlert'
import { showToast } from '@/core/feedback/showToast'
import { tellOfSuccess, textAbout } from '@/core/feedback/tellOfSuccess'
import { leaveStack } from '@/core/navigation/leaveStack'
import { navigationResetWithScreen } from '@/core/navigation/navigation'
import { rememberUser, signedInId, whenCurrent } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { usePreferences } from '@/core/storage/usePreferences'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useLeftByBack } from '@/ui/shared/useLeftByBack'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { ZelKeyboardAvoidingView } from '@/ui/ZelKeyboardAvoidingView/ZelKeyboardAvoidingView'
import { aboutText } from '../queries/aboutText'
import { askForPost, mutateCreatePost, mutateEditPost } from '../queries/writing'
import { openingOf } from './opening'
import { PostButton } from './PostButton'
import { PostDailyReport } from './PostDailyReport'
import { PostEditorFeatures } from './PostEditorFeatures'
import { PostEditorInputContainer } from './PostEditorInputContainer'
import { useDraft } from './useDraft'
import { usePictures } from './usePictures'

type Props = ScreenProps<'TimelinePostEditorContainer'>

/** Pictures alone are no post. */
function tellOfLack(isEdit: boolean, hasImages: boolean) {
  const mode = isEdit ? 'edit' : 'write'
  const lack = hasImages ? 'enter.title.content' : 'empty'
  screenAlert(
    'timeline_edit_no_content',
    getMessage(`Timeline.PostEditor.error.${mode}.fail.${lack}`),
    'error.title',
  )
}

/** Writes a new post, or changes one of the user's own. */
export function TimelinePostEditorContainer({ navigation, route }: Props) {
  // What it was opened for stays, whoever asks for it again.
  const [opening] = useState(() => openingOf(route.params))
  const { edited } = opening
  const { pageType } = openingOf(route.params)
  const { me, getName } = useMe()
  const preference = usePreferences().Channel
  const { kept, change, catchUp, requestOf, ...draft } = useDraft(preference.channel, opening)
  const { title, content, visibility, channel } = draft
  const { images, whenArrived, ...pictures } = usePictures(draft.images, arrived =>
    change({ images: arrived }),
  )

  const [isSameUser] = useState(rememberUser)
  const isOpen = useIsMounted()
  const isPosted = useRef(false)
  const { isRunning: isSending, run } = useOneAtATime()
  useLogEnterPage('Post editor')
  useLeftByBack(() => {
    if (!isSending) kept.throwAway()
  })

  const send = async () => {
    const userId = signedInId()
    const about = aboutText(title || content)
    const tellOfLeaving = async () => {
      await whenCurrent(userId)
      const text = getMessage(`Timeline.PostEditor.error.${edited ? 'edit' : 'write'}.left`)
      showToast({ iconType: 'error', text: textAbout(text, about.name) })
      return false
    }
    const haveAllArrived = await whenArrived()
    // A request takes the token of its moment, and nobody hears of another account's posts.
    if (!isOpen() || !isSameUser()) return tellOfLeaving()
    if (!haveAllArrived) return false
    const { thumbnail, status } = me ?? {}
    const writer = { id: userId, name: getName() ?? '', thumbnail, status }
    if (!edited) return mutateCreatePost(kept.place, requestOf(writer))

    // A record from when the editor was opened would undo what another device has changed since.
    const latest = await askForPost(edited.id, about)
    if (!isSameUser()) return tellOfLeaving()
    if (!latest) return false
    pictures.showArrived(catchUp(latest))
    return mutateEditPost({ ...requestOf(writer, latest), id: edited.id })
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
      if (!title && !content) return tellOfLack(edited !== undefined, images.length > 0)
      const letGo = kept.hold()
      if (!(await send().finally(letGo))) return
      isPosted.current = true
      const isInFront = isOpen() && navigation.isFocused()
      // The next feed may lack it still, and whoever doesn't see it would write it again.
      const text = getMessage(edited ? 'Common.text.saved' : 'Timeline.PostEditor.posted')
      tellOfSuccess(text, aboutText(title || content).name)
      if (!isSameUser()) return
      preference.setChannel(channel)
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
        setTitle={next => change({ title: next })}
        content={content}
        setContent={next => change({ content: next })}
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
        setVisibility={next => change({ visibility: next })}
        channel={channel}
        onChannelChange={({ code }) => change({ channel: code })}
        isDisabledUploadImages={pictures.isDisabledUploadImages}
        handleUploadImageState={pictures.handleUploadImageState}
        isSending={isSending}
      />
    </ZelKeyboardAvoidingView>
  )
}
