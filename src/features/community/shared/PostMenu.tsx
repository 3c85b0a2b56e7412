/*
 * Decides which actions a signed-in user gets for a post and carries them out: edit and delete for
 * their own, report and block for those of others. Edit first asks for the latest state of the
 * post and then opens the editor with it. Delete and block ask for confirmation before they start
 * a mutation, and report is handed to the owner of the menu.
 */
import { useNavigation } from '@react-navigation/native'
import { SCREEN } from '@/app/routes'
import { Alert } from '@/core/feedback/Alert'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { navigate } from '@/core/navigation/navigation'
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { mutateBlockUser } from '@/features/people/queries/blockUser'
import { getMessage } from '@/i18n/getMessage'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { PostMode, type PostRecord } from '../api/posts'
import { aboutPost } from '../queries/aboutText'
import { deletedPosts, forgetPost } from '../queries/post'
import { askForPost, mutateDeletePost } from '../queries/writing'
import { MoreMenu, type MenuAction } from './MoreMenu'

type Props = {
  post: PostRecord
  onReport: (id: string) => void
}

/** What else a user can do with a post. The service's own take no changes here. */
export function PostMenu({ post, onReport }: Props) {
  const { colors } = useAppTheme()
  const { isLogin, isMe } = useUserKey()
  const navigation = useNavigation()
  // The run given here is meant for edit, which has to wait for an answer before anything opens.
  // Its isRunning turns the dots into a spinner.
  const { isRunning: isOpening, run } = useOneAtATime()
  const { id, user } = post
  if (!isLogin || user.is_official) return null

  const edit = async () => {
    // Nothing comes back when asking failed, which the user has been told by then, or when another
    // user has signed in meanwhile. The editor stays closed in both cases.
    const latest = await askForPost(id, aboutPost(post))
    // The user may have moved on while the answer was awaited, and an editor opening over another
    // screen would surprise them.
    if (!latest || !navigation.isFocused()) return
    const { title, content, images, visibility, channel } = latest
    // Looks at the second route of the stack, not at the current one. With UserTimeline in second
    // place the editor gets 'user', even if the post's own screen lies on top of it. Any other
    // order, or a stack of one, gives 'timeline'.
    const isFromUser = navigation.getState()?.routes[1]?.name === SCREEN.UserTimeline
    navigate(SCREEN.TimelinePostEditorContainer, {
      postMode: PostMode.Edit,
      id,
      postTitle: title,
      content,
      images,
      visibility,
      channel,
      pageType: isFromUser ? 'user' : 'timeline',
    })
  }
  const confirmation = (confirmText: string, onPress: () => void) => ({
    confirmText,
    confirmTextStyle: { color: colors.Red },
    onPress,
  })
  const remove = async () => {
    // Without success the post is neither announced as deleted nor forgotten.
    if (!(await mutateDeletePost(post))) return
    // A screen that is still there would ask for the post again.
    deletedPosts.emit(id)
    // Has to come after the emit, which gives the screens showing this post the chance to leave
    // first.
    forgetPost(id)
  }
  const askToDelete = () =>
    Alert.show({
      pageName: 'timeline_post_delete',
      type: 'optional',
      title: getMessage('Timeline.ListPost.menu.delete.alert.title'),
      message: getMessage('Timeline.ListPost.menu.delete.alert.desc'),
      optionalButton: confirmation(
        getMessage('Timeline.ListPost.menu.delete.alert.delete'),
        () => void remove(),
      ),
    })
  // The event is sent once the user has confirmed and before the outcome is known, so it counts
  // attempts. The success message waits for the mutation.
  const block = async () => {
    sendEvent('timeline__block', { id: user.id })
    if (!(await mutateBlockUser(user.id, user.name))) return
    // On the writer's own timeline the posts stay.
    tellOfSuccess(getMessage('Timeline.ListPost.menu.block.done'), user.name)
  }
  const askToBlock = () =>
    Alert.show({
      pageName: 'post_user_block',
      type: 'optional',
      title: getMessage('Timeline.ListPost.menu.block.alert.title', { name: user.name }),
      message: getMessage('Timeline.ListPost.menu.block.alert.desc', { name: user.name }),
      optionalButton: confirmation(
        getMessage('Timeline.ListPost.menu.block.alert.confirm'),
        () => void block(),
      ),
    })

  // The name does triple work: it is the id of the row, the last part of the message key and the
  // item in the event. A new action therefore needs a text under Timeline.ListPost.menu with the
  // same name.
  const action = (
    name: 'edit' | 'delete' | 'report' | 'block',
    run: () => void,
    isDestructive = false,
  ): MenuAction => ({
    id: name,
    title: getMessage(`Timeline.ListPost.menu.${name}`),
    isDestructive,
    // The inner run is the parameter of action, not this method: a method written in short form
    // doesn't bring its own name into scope, so nothing calls itself here. The event tells that
    // the item was chosen, for delete and block still before the confirmation.
    run() {
      sendEvent('timeline__post_menu', { item: name })
      run()
    },
  })
  return (
    <MoreMenu
      isWaiting={isOpening}
      actions={
        isMe(post.user_id)
          ? [action('edit', () => void run(edit)), action('delete', askToDelete, true)]
          : [action('report', () => onReport(id)), action('block', askToBlock, true)]
      }
    />
  )
}
