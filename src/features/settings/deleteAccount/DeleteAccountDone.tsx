/*
 * Tells that the deletion is complete and offers one button to close the sheet. It signs nobody
 * out: it only calls onClose, and the sheet that shows it does the rest when it is dismissed.
 */
import { View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** The account is gone; the app leaves it once this has been read. */
export function DeleteAccountDone({ onClose }: { onClose: () => void }) {
  return (
    <>
      <View>
        <ModalTitle title={getMessage('SettingsAccount.DeleteAccountModal.step3.title')} />
        <Text color="Gray02" style={{ textAlign: 'center' }}>
          {getMessage('SettingsAccount.DeleteAccountModal.step3.desc')}
        </Text>
      </View>
      <ZelButton
        type="border"
        text={getMessage('SettingsAccount.DeleteAccountModal.step3.close.button')}
        onPress={onClose}
      />
    </>
  )
}
