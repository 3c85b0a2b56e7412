import { useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useAllExchanges, type ExchangeRecord } from '@/core/exchanges/exchanges'
import { navigateAfterLogin } from '@/core/navigation/navigation'
import { reloadMe, useMe } from '@/core/session/useMe'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { Pressable } from '@/ui/platform/Pressable'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ExchangeSelector } from '../shared/ExchangeSelector'

const FIRST_CHOICE = 'binance'

/** The last step of signing up: a new user connects an exchange, or does so later. */
export function ExchangeConnection({ navigation }: ScreenProps<'ExchangeConnection'>) {
  const { exchanges } = useAllExchanges()
  const { me } = useMe()
  const [chosen, setChosen] = useState(FIRST_CHOICE)
  const selectedExchange = exchanges.find(({ name }) => name === chosen)
  useLogEnterPage('Registration Completed')
  useNoWayBack(navigation)

  const isLoaded = Boolean(me)
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <CloseButton isLoaded={isLoaded} /> })
  }, [navigation, isLoaded])

  const select = ({ name }: ExchangeRecord) => {
    sendEvent('registration_completed__exchange_selected', { name })
    setChosen(name)
  }
  const connect = ({ name }: ExchangeRecord) =>
    navigation.navigate(SCREEN.ApiCreateSelect, { exchange: name })

  return (
    <View style={styles.screen}>
      <Text font="bodyMedium1" style={styles.question}>
        {getMessage('Auth.ExchangeConnection.dsc')}
      </Text>
      <View style={styles.grid}>
        <ExchangeSelector
          exchanges={exchanges}
          selectedExchange={selectedExchange}
          handleSelect={select}
        />
      </View>
      <ZelButton
        type="primary"
        text={getMessage('Auth.ExchangeConnection.connect.btn')}
        disabled={!selectedExchange}
        onPress={selectedExchange && (() => connect(selectedExchange))}
      />
      <Pressable hitSlop={5} onPress={() => leave('later_pressed', isLoaded)} style={styles.later}>
        <Text style={styles.underlined}>{getMessage('Auth.ExchangeConnection.later.btn')}</Text>
      </Pressable>
    </View>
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
  screen: { ...phoneWide, flex: 1, padding: spacing.spacing_20 },
  question: { textAlign: 'center', marginBottom: spacing.spacing_20 },
  grid: { flex: 1, marginBottom: spacing.spacing_15 },
  later: { alignSelf: 'center', padding: spacing.spacing_10, marginTop: spacing.spacing_05 },
  underlined: { textDecorationLine: 'underline' },
})
