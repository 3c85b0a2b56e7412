import { sendEvent } from '@/core/telemetry/events'
import type { FollowingNotificationRecord } from '@/features/people/api/tradeNews'
import {
  switchAllNewsOff,
  useIsAllNewsUnderWay,
  useIsAnyNewsUnderWay,
} from '@/features/people/queries/tradeNews'
import { getMessage } from '@/i18n/getMessage'
import { ZelSwitch } from '@/ui/ZelSwitch/ZelSwitch'
import { SettingsCard } from '../shared/SettingsCard'
import { SettingsListItem } from '../shared/SettingsListItem'

type Props = {
  /** Unknown until it has been loaded. */
  userList?: FollowingNotificationRecord[]
}

/** On while the user hears of nobody: it can be switched on only, and goes off with the first of them. */
export function SettingNotificationTradingEveryoneOffItem({ userList }: Props) {
  const isSaving = useIsAllNewsUnderWay()
  const isAnySaving = useIsAnyNewsUnderWay()
  const isEveryoneOff =
    userList !== undefined &&
    userList.length > 0 &&
    userList.every(({ receive_notification }) => !receive_notification)
  const title = getMessage('SettingsNotification.SettingsNotificationTrading.header.controller')

  const turnOff = async () => {
    await switchAllNewsOff()
    sendEvent('settings_notification_trading__toggle_all_off')
  }
  return (
    <SettingsCard>
      <SettingsListItem title={title} hideChevron disableTouch>
        <ZelSwitch
          aria-label={title}
          isActive={isSaving || isEveryoneOff}
          isLoading={isSaving}
          // Whichever came last to the service would hold, whatever is shown here.
          disabled={!userList || isEveryoneOff || isAnySaving}
          onPress={() => void turnOff()}
        />
      </SettingsListItem>
    </SettingsCard>
  )
}
