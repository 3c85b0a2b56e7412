import { StyleSheet, View } from 'react-native'
import appLogo from '@/assets/image/app_logo.png'
import { sendEvent, sendEventProcess } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { moveToStore } from '@/core/versions/playStore'
import { getMessage } from '@/i18n/getMessage'
import { CloseButton } from '@/ui/platform/CloseButton'
import { Picture } from '@/ui/platform/Picture'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** Leads to the app's page in the store, where a newer version waits. */
export function AppNativeUpdateModal({ sheet }: { sheet: Sheet }) {
  const close = () => {
    sendEvent('native_update(recent)__close_pressed')
    sheet.close()
  }
  const update = () => {
    sendEvent('native_update(recent)__confirm_pressed')
    sheet.close()
    moveToStore()
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Native Update(Recent)"
      snapPoints={['100%']}
      enablePanDownToClose={false}
      onDismiss={() => sendEventProcess('native_update(recent)__dismissed')}
    >
      <CloseButton size={18} onPress={close} style={styles.close} />
      <SheetScrollView contentContainerStyle={styles.content}>
        <Picture source={appLogo} style={styles.logo} />
        <Text role="heading" aria-level={2} font="display3" style={styles.centred}>
          {getMessage('NativeUpdateModal.recent.title')}
        </Text>
        <Text color="Gray02" style={styles.centred}>
          {getMessage('NativeUpdateModal.recent.body')}
        </Text>
      </SheetScrollView>
      <View style={styles.button}>
        <ZelButton
          type="primary"
          text={getMessage('NativeUpdateModal.confirm.button').trim()}
          onPress={update}
        />
      </View>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: spacing.spacing_20 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_15,
    padding: spacing.spacing_30,
  },
  logo: { width: 80, height: 80 },
  centred: { textAlign: 'center' },
  button: { padding: spacing.spacing_20 },
})
