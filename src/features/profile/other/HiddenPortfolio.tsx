import { StyleSheet, View } from 'react-native'
import type { UserPrivacy } from '@/core/profiles/profile'
import { useSignedInId } from '@/core/session/currentUser'
import { spacing } from '@/core/theme/theme'
import { PrivacyBlur } from '@/ui/PrivacyBlur/PrivacyBlur'
import { BlurRemovalGuide } from './BlurRemovalGuide'

const GRAPH_HEIGHT = 250
const ROWS_HEIGHT = 300

/** Stands in for a portfolio that the viewer may not see, and holds nothing of it. */
export function HiddenPortfolio({ privacy_level }: { privacy_level?: UserPrivacy }) {
  // A guest has to sign in first, which the screen says by itself.
  const isGuest = useSignedInId() === ''
  return (
    <View style={styles.portfolio}>
      <PrivacyBlur
        isOn
        look="chart"
        height={GRAPH_HEIGHT}
        guide={!isGuest && <BlurRemovalGuide privacy_level={privacy_level} />}
      >
        {null}
      </PrivacyBlur>
      <PrivacyBlur isOn height={ROWS_HEIGHT}>
        {null}
      </PrivacyBlur>
    </View>
  )
}

const styles = StyleSheet.create({
  portfolio: { gap: spacing.spacing_20, padding: spacing.spacing_10 },
})
