import { useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { navigateAfterLogin } from '@/core/navigation/navigation'
import { reloadMe, useMe } from '@/core/session/useMe'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ExchangeChoice } from '../shared/ExchangeChoice'

/** The last step of signing up: a new user connects an exchange, or does so later. */
export function ExchangeConnection({ navigation }: ScreenProps<'ExchangeConnection'>) {
  const { me } = useMe()
  useLogEnterPage('Registration Completed')
  useNoWayBack(navigation)

  const isLoaded = Boolean(me)
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <CloseButton isLoaded={isLoaded} /> })
  }, [navigation, isLoaded])

  return (
    <ExchangeChoice
      question={
        <Text font="bodyMedium1" style={styles.question}>
          {getMessage('Auth.ExchangeConnection.dsc')}
        </Text>
      }
    >
      <TextLink
        text={getMessage('Auth.ExchangeConnection.later.btn')}
        color="Gray01"
        onPress={() => leave('later_pressed', isLoaded)}
        style={styles.later}
      />
    </ExchangeChoice>
  )
}

function leave(how: 'later_pressed' | 'close_icon_pressed', isLoaded: boolean) {
  sendEvent(`registration_completed__${how}`)
  if (isLoaded) void reloadMe()
  navigateAfterLogin()
}

const CloseButton = ({ isLoaded }: { isLoaded: boolean }) => (
  <HeaderButton
    side="right"
    aria-label={getMessage('Spoken.close')}
    onPress={() => leave('close_icon_pressed', isLoaded)}
  >
    <Icon name="x" size={20} />
  </HeaderButton>
)

const styles = StyleSheet.create({
  question: { textAlign: 'center', marginBottom: spacing.spacing_20 },
  later: { alignSelf: 'center', marginTop: spacing.spacing_10 },
})
