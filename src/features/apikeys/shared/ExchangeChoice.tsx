import { useNavigation } from '@react-navigation/native'
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useAllExchanges, type ExchangeRecord } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { phoneWide } from '@/ui/shared/phoneWide'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ExchangesAwaited } from './ExchangesAwaited'
import { ExchangeSelector } from './ExchangeSelector'

const FIRST_CHOICE = 'binance'

type Props = { question?: ReactNode; children: ReactNode }

/** All exchanges, one of them chosen, and the way on with it. What else can be done stands below. */
export function ExchangeChoice({ question, children }: Props) {
  const navigation = useNavigation()
  const { exchanges } = useAllExchanges()
  const [chosen, setChosen] = useState(FIRST_CHOICE)
  const selectedExchange = exchanges.find(({ name }) => name === chosen)

  const select = ({ name }: ExchangeRecord) => {
    sendEvent('registration_completed__exchange_selected', { name })
    setChosen(name)
  }
  const connect = ({ name }: ExchangeRecord) =>
    navigation.navigate(SCREEN.ApiCreateSelect, { exchange: name })

  return (
    <View style={styles.screen}>
      {question}
      <View style={styles.grid}>
        {exchanges.length > 0 ? (
          <ExchangeSelector
            exchanges={exchanges}
            selectedExchange={selectedExchange}
            handleSelect={select}
          />
        ) : (
          <ExchangesAwaited />
        )}
      </View>
      <ZelButton
        type="primary"
        text={getMessage('ApiList.ApiList.connect')}
        disabled={!selectedExchange}
        onPress={selectedExchange && (() => connect(selectedExchange))}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { ...phoneWide, flex: 1, padding: spacing.spacing_20 },
  grid: { flex: 1, justifyContent: 'center', marginBottom: spacing.spacing_15 },
})
