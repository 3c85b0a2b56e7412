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
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { CardSheet } from './CardSheet'

type Props = {
  sheet: Sheet
  /** The installed version is no longer supported: the card stays until the app is updated. */
  isMinimum?: boolean
}

/** Leads to the app's page in the store, where a newer version waits. */
export function AppNativeUpdateModal({ sheet, isMinimum = false }: Props) {
  const kind = isMinimum ? 'minimum' : 'recent'

  const close = () => {
    sendEvent('native_update(recent)__close_pressed')
    sheet.close()
  }
  const update = () => {
    sendEvent(`native_update(${kind})__confirm_pressed`)
    if (!isMinimum) sheet.close()
    moveToStore()
  }
  return (
    <CardSheet
      sheet={sheet}
      name={`Native Update(${isMinimum ? 'Minimum' : 'Recent'})`}
      isLasting={isMinimum}
      margin={spacing.spacing_10}
      onDismiss={() => sendEventProcess(`native_update(${kind})__dismissed`)}
    >
      <View style={styles.content}>
        <Picture source={appLogo} style={styles.logo} />
        <Text role="heading" aria-level={2} font="display3" style={styles.centred}>
          {getMessage(`NativeUpdateModal.${kind}.title`)}
        </Text>
        <Text color="Gray02" style={styles.centred}>
          {getMessage(`NativeUpdateModal.${kind}.body`)}
        </Text>
        <View style={styles.button}>
          <ZelButton
            type="primary"
            text={getMessage('NativeUpdateModal.confirm.button').trim()}
            onPress={update}
          />
        </View>
      </View>
      {!isMinimum && <CloseButton size={15} onPress={close} style={styles.close} />}
    </CardSheet>
  )
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: spacing.spacing_15,
    padding: spacing.spacing_20,
    paddingTop: spacing.spacing_30,
  },
  logo: { width: 80, height: 80 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.spacing_05 },
  close: { position: 'absolute', top: spacing.spacing_20, right: spacing.spacing_20 },
})
