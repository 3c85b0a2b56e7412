/*
 * Tells the user of an update, with the choice to get it, to put it off or to close the card. Each
 * of the three sends its own event before it acts. Closing and putting off end in the same
 * handleClose of the parent, which decides how long the card stays away; updating goes to the
 * store instead.
 */
import { StyleSheet, View } from 'react-native'
import appLogo from '@/assets/image/app_logo.png'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { moveToStore } from '@/core/versions/playStore'
import { getMessage } from '@/i18n/getMessage'
import { Card } from '@/ui/Card/Card'
import { CloseButton } from '@/ui/platform/CloseButton'
import { Picture } from '@/ui/platform/Picture'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Props = { currentVersion: string; handleClose: () => void }

/** The store has a newer version. */
export function AccountUpdate({ currentVersion, handleClose }: Props) {
  // Differs from later in nothing but the event, which keeps the two ways of saying no apart in
  // the telemetry.
  const close = () => {
    sendEvent('account_native_update_close_icon_pressed')
    handleClose()
  }
  const later = () => {
    sendEvent('account_native_update_later_pressed')
    handleClose()
  }
  // Leaves the card open, as a visit to the store doesn't mean that the update was installed. It
  // goes when the parent stops showing it.
  const update = () => {
    sendEvent('account_native_update_update_pressed')
    moveToStore()
  }
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Picture source={appLogo} style={styles.logo} />
        <Text font="bodyMedium2_Bold" style={styles.title}>
          {getMessage('Account.NativeAlert.update.title')}
        </Text>
        <CloseButton size={14} onPress={close} />
      </View>
      <Text font="caption1" color="Gray02">
        {currentVersion}
      </Text>
      <View style={styles.buttons}>
        <ZelButton
          type="border"
          heightSize="small"
          widthSize="content"
          text={getMessage('Account.NativeAlert.update.later')}
          onPress={later}
        />
        <ZelButton
          type="primary"
          heightSize="small"
          widthSize="content"
          text={getMessage('Account.NativeAlert.update.confirm')}
          onPress={update}
        />
      </View>
    </Card>
  )
}

/**
 * The title fills the row between logo and close button, and so keeps the button at the right
 * edge.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.spacing_05 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  logo: { width: 24, height: 24 },
  title: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing.spacing_10 },
})
