import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { sendEvent } from '@/core/telemetry/events'
import { switchNews, useIsNewsUnderWay } from '@/features/people/queries/tradeNews'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { SheetRow } from '../SheetRow'

type Props = {
  sheet: Sheet
  id: string
  name?: string
  is_receive_notification?: boolean
  /** Private traders give no news of their trades. */
  cantReceiveAlarm: boolean
  onUnsubscribe: () => void
}

/** What can be changed about a trader who is followed. */
export function UnfollowModal({ sheet, onUnsubscribe, ...news }: Props) {
  // Its answer would otherwise come for somebody who isn't followed any more, as an error.
  const isSwitchingNews = useIsNewsUnderWay(news.id)
  const unfollow = () => {
    onUnsubscribe()
    sheet.close()
  }
  return (
    <ZelBottomSheetModal sheet={sheet} name="UnFollow" contentStyle={{ paddingBottom: 20 }}>
      <NewsRow {...news} close={sheet.close} />
      <SheetRow
        text={getMessage('Profile.UnfollowModal.unfollow.text')}
        isGrey={isSwitchingNews}
        onPress={isSwitchingNews ? undefined : unfollow}
      />
    </ZelBottomSheetModal>
  )
}

const tell = (key: 'enable' | 'disable' | 'privacy', name?: string) =>
  tellOfSuccess(getMessage(`Profile.ProfileHeaderContainer.notification.${key}.content`), name)

type NewsRowProps = Omit<Props, 'sheet' | 'onUnsubscribe'> & { close: () => void }

function NewsRow({
  id,
  name,
  is_receive_notification = false,
  cantReceiveAlarm,
  close,
}: NewsRowProps) {
  const isOn = is_receive_notification && !cantReceiveAlarm

  const press = async () => {
    if (cantReceiveAlarm) return tell('privacy')
    sendEvent('UnFollow_Modal__notification_toggle', { state: !isOn })
    const isDone = await switchNews(id, !isOn, name)
    close()
    if (isDone) tell(isOn ? 'disable' : 'enable', name)
  }
  return (
    <SheetRow
      text={getMessage(
        isOn ? 'Profile.UnfollowModal.turn.off.text' : 'Profile.UnfollowModal.turn.on.text',
      )}
      isGrey={cantReceiveAlarm}
      isLoading={useIsNewsUnderWay(id)}
      onPress={() => void press()}
    />
  )
}
