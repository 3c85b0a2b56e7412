/*
 * Shows a card that is one large button: a press anywhere on it leads to the list of API keys.
 * Whether the user lacks an exchange is decided by the parent, not here.
 */
import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Card } from '@/ui/Card/Card'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'

/** For whoever has no exchange connected. */
export function AccountNoApi() {
  // The card rests on one tint of blue and shows the other beneath it while pressed.
  const { colors } = useAppTheme()
  const open = () => {
    sendEvent('account__banner_no_api_pressed')
    navigate(SCREEN.ApiList)
  }
  return (
    <Card
      onPress={open}
      underlayColor={colors.Blue_Tint02}
      style={[styles.card, { backgroundColor: colors.Blue_Tint01 }]}
    >
      <Text style={styles.emoji}>📊</Text>
      <TagStyleText font="bodySmall" color="Gray01" style={styles.text}>
        {getMessage('Account.NoApi.dsc')}
      </TagStyleText>
    </Card>
  )
}

/**
 * Lets the sentence wrap beside the emoji instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  emoji: { fontSize: 28, lineHeight: 36 },
  text: { flex: 1 },
})
