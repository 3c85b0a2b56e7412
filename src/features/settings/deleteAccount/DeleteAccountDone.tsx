import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** The account is gone; the app leaves it once this has been read. */
export function DeleteAccountDone({ onClose }: { onClose: () => void }) {
  const { colors } = useAppTheme()
  return (
    <>
      <View>
        <ModalTitle title={getMessage('SettingsAccount.DeleteAccountModal.step3.title')} />
        <Text style={{ color: colors.Gray02, textAlign: 'center' }}>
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
