import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { KeyCard } from './KeyCard'

/** For somebody whose keys have all stopped working. */
export function OnlyInvalidExchange({ openExchangePicker }: { openExchangePicker: () => void }) {
  const open = () => {
    sendEvent('profile_mine__only_invalid_key_user_connect_exchange_btn')
    openExchangePicker()
  }
  return (
    <KeyCard>
      <Text color="Gray02" style={{ textAlign: 'center' }}>
        {getMessage('Profile.ProfileMine.invalidApi.title')}
      </Text>
      <ZelButton
        type="primary"
        heightSize="small"
        widthSize="content"
        text={getMessage('Profile.ProfileMine.invalidApi.manageApiBtn.title')}
        onPress={open}
      />
    </KeyCard>
  )
}
