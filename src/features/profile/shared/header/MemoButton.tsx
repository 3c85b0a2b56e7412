import { useRef } from 'react'
import { View } from 'react-native'
import { SECOND } from '@/core/config/time'
import { showToast } from '@/core/feedback/showToast'
import type { UserProfile } from '@/core/profiles/profile'
import { sendEvent } from '@/core/telemetry/events'
import { MemoModal } from '@/features/people/shared/memo/MemoModal'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import {
  ZelToolTipAutoWrapper,
  type ToolTipAutoHandle,
} from '@/ui/ZelToolTipAutoWrapper/ZelToolTipAutoWrapper'
import { HeaderAction } from './HeaderAction'
import { useMemoTooltip } from './useMemoTooltip'

type Props = Pick<UserProfile, 'thumbnail' | 'flags' | 'status'> & {
  id: string
  name?: string
  isMe: boolean
}

/** Opens what somebody says about themselves. The own memo is also written there. */
export function MemoButton({ id, isMe, status, ...author }: Props) {
  const sheet = useBottomSheetModal()
  const tooltip = useRef<ToolTipAutoHandle>(null)
  const { wasShown, remember } = useMemoTooltip(id)
  const hasMemo = isMe || Boolean(status)

  const press = () => {
    sendEvent(isMe ? 'profile_mine__memo_pressed' : 'profile_other__memo_pressed')
    tooltip.current?.handleTouchView()
    if (hasMemo) sheet.open()
    else {
      showToast({
        type: 'default',
        text: getMessage('Profile.ProfileHeaderContainer.memo.empty.toast'),
      })
    }
  }
  return (
    <>
      <ZelToolTipAutoWrapper
        ref={tooltip}
        id="profile_status"
        type="simple"
        content={getMessage('Profile.ProfileHeaderContainer.memo.tooltip')}
        minWidth={currentLanguageCode() === 'ko' ? 150 : 110}
        duration={7 * SECOND}
        isAlwaysVisible
        isSatisfied={!isMe && hasMemo && !wasShown}
        onDismiss={remember}
      >
        <View>
          <HeaderAction
            icon="note"
            text={getMessage('Profile.ProfileHeaderContainer.memo')}
            isDimmed={!hasMemo}
            onPress={press}
          />
        </View>
      </ZelToolTipAutoWrapper>
      <MemoModal {...author} id={id} sheet={sheet} status={status} isMine={isMe} />
    </>
  )
}
