/*
 * Shows three fixed steps for letting the exchange make the key, followed by the help card without
 * its tour target. The exchange comes from the ApiCreate context, and without that context nothing
 * is drawn.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { useApiCreate } from '../create/ApiCreateContext'
import { ApiDetailGuide } from './ApiDetailGuide'
import { GuideStep } from './GuideStep'

/** How the exchange makes the key by itself. */
export function ApiCreateQuickGuide() {
  // A missing context ends up as undefined too, so the one check below covers it. An empty display
  // name passes that check, as only undefined is tested.
  const name = useApiCreate()?.exchange.display_name
  if (name === undefined) return null
  return (
    <View>
      <Text role="heading" aria-level={2} font="bodyTitle">
        {getMessage('ApiCreate.manual.guide.title')}
      </Text>
      <View style={styles.steps}>
        <GuideStep
          icon="key"
          text={getMessage('ApiCreate.quickLogin.guide.click.button', { name })}
        />
        <GuideStep
          icon="user"
          text={getMessage('ApiCreate.quickLogin.guide.exchange.login', { name })}
        />
        <GuideStep
          icon="check-circle"
          text={getMessage('ApiCreate.quickLogin.guide.redirect')}
          isLast
        />
      </View>
      <ApiDetailGuide />
    </View>
  )
}

const styles = StyleSheet.create({ steps: { marginVertical: spacing.spacing_20 } })
