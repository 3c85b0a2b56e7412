import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'

/** Says why a board has no rows, and leads to traders worth following. */
export function BoardEmptyItem({ text }: { text: string }) {
  const openSuggested = () => {
    navigate(SCREEN.SuggestedTrader)
    sendEvent('rank__no_follows_suggested_trader')
  }
  return (
    <View style={styles.body}>
      <Text font="bodyMedium2" color="Gray02" style={styles.text}>
        {text}
      </Text>
      <TextLink
        text={getMessage('Rank.RankMainLeague.period.empty.nudge')}
        onPress={openSuggested}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    gap: spacing.spacing_10,
    marginTop: 100,
    paddingHorizontal: spacing.spacing_20,
  },
  text: { textAlign: 'center' },
})
