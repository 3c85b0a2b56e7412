import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { GuideId } from '@/core/state/appTour'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getApiWarningCount } from '@/features/apikeys/shared/keyWarnings'
import { getMessage } from '@/i18n/getMessage'
import { AppTourWrapper } from '@/ui/AppTourWrapper/AppTourWrapper'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'

/** Beside more logos there is no room for the link. */
const MOST_OWN = 4

type Props = { exchanges?: string[]; isMe: boolean }

/** Where somebody trades. The own ones lead on to the keys. */
export function ConnectedExchanges({ exchanges = [], isMe }: Props) {
  const { colors } = useAppTheme()
  if (exchanges.length === 0 && !isMe) return null
  const shown = isMe ? exchanges.slice(0, MOST_OWN) : exchanges
  const others = exchanges.length - shown.length
  return (
    <View style={styles.line}>
      {shown.map(exchange => (
        <ExchangeLogo key={exchange} exchange={exchange} iconStyle={styles.logo} />
      ))}
      {others > 0 && (
        <ZelTextBadge text={`+${others}`} containerStyle={{ backgroundColor: colors.Gray08 }} />
      )}
      {isMe && <AddExchanges />}
    </View>
  )
}

function AddExchanges() {
  const { colors } = useAppTheme()
  const { me } = useMe()
  const open = () => {
    sendEvent('profile_mine__header_add_exchanges')
    navigate(SCREEN.ApiList)
  }
  return (
    <>
      <AppTourWrapper id={GuideId.ApiRegisterProfile} onNextPress={open}>
        <View style={styles.marked}>
          <TextLink
            text={getMessage('Profile.ProfileHeaderContainer.add.exchange')}
            color="Gray01"
            onPress={open}
          />
        </View>
      </AppTourWrapper>
      {getApiWarningCount({ id: me?.id, keys: me?.keys }) > 0 && (
        <View testID="key-warning" style={[styles.dot, { backgroundColor: colors.Red_Shade }]} />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacing_05,
  },
  logo: { marginRight: 0 },
  // So far beyond the link reaches the light of the tour.
  marked: { margin: -spacing.spacing_05, padding: spacing.spacing_05 },
  dot: {
    width: 5,
    height: 5,
    borderRadius: rounded.radius_full,
    alignSelf: 'flex-start',
    // Not by a margin, which Android leaves out where a row may wrap.
    top: 7,
  },
})
