/*
 * Invites the user to set up a profile, with a link within the sentence that leads to the account
 * settings and a button that closes the card. It keeps no state of its own: whether it shows, and
 * whether it stays away once closed, is up to the parent behind handleClose.
 */
import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useCurrentCountry } from '@/features/people/queries/countries'
import { RoundFlag } from '@/features/people/shared/RoundFlag'
import { getMessage } from '@/i18n/getMessage'
import { Card } from '@/ui/Card/Card'
import { CloseButton } from '@/ui/platform/CloseButton'
import { Text } from '@/ui/Text/Text'

/** For whoever has neither a picture nor a flag. */
export function AccountEmptyThumbnailAndFlag({ handleClose }: { handleClose: () => void }) {
  // The country may not be known; the card then does without the flag, and the text moves into its
  // place.
  const { currentCountry } = useCurrentCountry()
  // Doesn't call handleClose: going to the settings isn't a refusal, so the card is still there if
  // the user returns without setting anything up.
  const open = () => {
    sendEvent('account_empty_profile__set_up_pressed')
    navigate(SCREEN.AccountSettings)
  }
  const close = () => {
    sendEvent('account_empty_profile__close_pressed')
    handleClose()
  }
  return (
    <Card style={styles.card}>
      {currentCountry && <RoundFlag flags={[currentCountry.url]} size={24} />}
      <Text font="bodySmall" style={styles.text}>
        {getMessage('Account.emptyThumbnailFlag.title')}
        <Text role="link" font="bodySmall" style={styles.link} onPress={open} suppressHighlighting>
          {getMessage('Account.emptyThumbnailFlag.text.button')}
        </Text>
      </Text>
      <CloseButton size={14} onPress={close} />
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
})
