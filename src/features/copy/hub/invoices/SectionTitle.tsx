import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { Text } from '@/ui/Text/Text'

/** Stands above the invoices of one kind. */
export const SectionTitle = ({ text, description }: { text: string; description?: string }) => (
  <View style={styles.title}>
    <Text font="headline" role="heading" aria-level={2}>
      {text}
    </Text>
    {description && (
      <Text font="bodySmall" color="Gray02">
        {description}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  title: {
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_20,
    paddingTop: spacing.spacing_20,
    paddingBottom: spacing.spacing_15,
  },
})
