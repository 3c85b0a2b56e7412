import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ExchangeChoice } from './ExchangeChoice'

const BENEFITS = 'ApiList.ApiList.referral.benefit'

/** The choice of the exchange to connect, and a look at what each gives its new customers. */
export function ApiListNoConnected() {
  const navigation = useNavigation()
  const compare = () => {
    sendEvent(BENEFITS)
    navigation.navigate(SCREEN.ExchangeAlliance)
  }
  return (
    <ExchangeChoice>
      <TextLink
        text={getMessage(BENEFITS)}
        color="Gray01"
        onPress={compare}
        style={styles.benefits}
      />
    </ExchangeChoice>
  )
}

const styles = StyleSheet.create({
  benefits: { alignSelf: 'center', marginTop: spacing.spacing_10 },
})
