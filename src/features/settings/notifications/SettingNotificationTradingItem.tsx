/*
 * Shows one person with a switch for news of their trades. The state shown comes from the props,
 * and a press hands the opposite to switchNews, or only explains itself with a toast when the
 * person is private. Two hooks tell whether this person's change or one for everybody is under
 * way.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { showToast } from '@/core/feedback/showToast'
import { UserPrivacy } from '@/core/profiles/profile'
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { FollowingNotificationRecord } from '@/features/people/api/tradeNews'
import {
  switchNews,
  useIsAllNewsUnderWay,
  useIsNewsUnderWay,
} from '@/features/people/queries/tradeNews'
import { PersonRow } from '@/features/people/shared/PersonRow'
import { getMessage } from '@/i18n/getMessage'
import { ZelSwitch } from '@/ui/ZelSwitch/ZelSwitch'

type Props = FollowingNotificationRecord & { style: StyleProp<ViewStyle> }

/** Somebody whom the user follows, and whether the user hears of their trades. */
export function SettingNotificationTradingItem({
  user_id,
  name,
  thumbnail,
  privacy_level,
  receive_notification,
  style,
}: Props) {
  const { colors } = useAppTheme()
  const isMine = useUserKey().isMe(user_id)
  // The levels are compared by order, so any level from Private upwards counts. The user's own row
  // is exempt, whatever its level.
  const isPrivate = !isMine && privacy_level >= UserPrivacy.Private
  // A private person is shown as off even if the record still says that news is received.
  const isOn = !isPrivate && receive_notification

  const logPress = () =>
    sendEvent(`settings_notification_trading__item_${isMine ? 'mine' : 'other'}`, { user_id })
  const toggle = () => {
    // Sent before the check for privacy, so presses that switch nothing are logged too.
    sendEvent('settings_notification_trading__toggle_item', {
      user_id,
      state: isOn ? 'off' : 'on',
    })
    if (isPrivate) {
      const text = getMessage('Profile.ProfileHeaderContainer.notification.privacy.content')
      return showToast({ type: 'default', iconType: 'success', text })
    }
    // Asks for the opposite of what is shown: a row that is on calls switchNews with false.
    void switchNews(user_id, !isOn, name)
  }
  return (
    <PersonRow
      user_id={user_id}
      name={name}
      thumbnail={thumbnail}
      onPress={logPress}
      style={[style, isMine && { backgroundColor: colors.Primary_Tint02 }]}
    >
      <ZelSwitch
        aria-label={name}
        isActive={isOn}
        isLoading={useIsNewsUnderWay(user_id)}
        disabled={useIsAllNewsUnderWay()}
        onPress={toggle}
      />
    </PersonRow>
  )
}
