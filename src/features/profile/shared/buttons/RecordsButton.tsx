import { useNavigation } from '@react-navigation/native'
import { SCREEN } from '@/app/routes'
import { Alert } from '@/core/feedback/Alert'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { explain, RowButton } from './RowButton'

const RECORDS = {
  history: {
    ownEvent: 'profile_mine__history',
    // Spelled oddly, and counted under this name.
    othersEvent: 'profile_order__history',
    open: (id: string) => navigate(SCREEN.HistoryList, { id, type: 'user' }),
  },
  earning: {
    ownEvent: 'profile_mine__earnings',
    othersEvent: 'profile_other__earnings',
    open: (id: string) => navigate(SCREEN.UserEarning, { id }),
  },
} as const

type Props = {
  what: keyof typeof RECORDS
  id: string
  isMe: boolean
  /** Only the owner and managers may see them. */
  isClosed: boolean
  /** The viewer would have to follow the owner first. */
  isForFollowers: boolean
  follow: () => unknown
}

/** Opens somebody's orders, or what they have earned each day. */
export function RecordsButton({ what, id, isMe, isClosed, isForFollowers, follow }: Props) {
  const { ownEvent, othersEvent, open } = RECORDS[what]
  const navigation = useNavigation()

  const askToFollow = () =>
    Alert.show({
      pageName: 'profile_other_subscribe',
      type: 'optional',
      title: getMessage('Profile.ProfileHeaderButtons.history.alert.title'),
      message: getMessage(`Profile.ProfileHeaderButtons.${what}.alert.desc`),
      // A notification may have opened somebody else's profile under the question.
      optionalButton: { onPress: () => void (navigation.isFocused() && follow()) },
    })
  const press = () => {
    if (isMe) sendEvent(ownEvent)
    else sendEvent(othersEvent, { user_id: id })
    if (!signedInId()) navigate(SCREEN.Login)
    else if (isClosed) explain(`${what}.private.fail.desc`)
    else if (isForFollowers) askToFollow()
    else open(id)
  }
  return (
    <RowButton
      text={getMessage(`Profile.ProfileHeaderButtons.${what}`)}
      isGrey={isClosed}
      onPress={press}
    />
  )
}
