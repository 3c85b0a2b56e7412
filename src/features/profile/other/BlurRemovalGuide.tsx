import { StyleSheet } from 'react-native'
import { UserPrivacy } from '@/core/profiles/profile'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Card } from '@/ui/Card/Card'
import { Text } from '@/ui/Text/Text'

/** Says why a portfolio is hidden, and what to do about it. */
export function BlurRemovalGuide({ privacy_level }: { privacy_level?: UserPrivacy }) {
  const { colors } = useAppTheme()
  const isSecret =
    privacy_level === UserPrivacy.Private || privacy_level === UserPrivacy.CompletelyPrivate
  const kind = isSecret ? 'secret' : 'follower'
  return (
    <Card look="outline" style={[styles.card, { backgroundColor: colors.BottomSheet }]}>
      <Text font="bodyMedium2_Bold" style={styles.text}>
        {getMessage(`Profile.BlurRemovalGuide.${kind}.title`)}
      </Text>
      <Text font="bodySmall" color="Gray02" style={styles.text}>
        {getMessage(`Profile.BlurRemovalGuide.${kind}.body`)}
      </Text>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    gap: spacing.spacing_05,
    marginTop: 40,
    marginHorizontal: spacing.spacing_20,
  },
  text: { textAlign: 'center' },
})
