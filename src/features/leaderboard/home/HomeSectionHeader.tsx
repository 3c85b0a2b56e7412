import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Text } from '@/ui/Text/Text'
import { More } from './More'

type Props = { title: string; onPressMore: () => void }

/** Heads a section of the home page, and leads to the page behind it. */
export function HomeSectionHeader({ title, onPressMore }: Props) {
  const { typography } = useAppTheme()
  return (
    <View style={styles.header}>
      <Text role="heading" aria-level={2} style={typography.bodyTitle}>
        {title}
      </Text>
      <More handlePress={onPressMore} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    marginBottom: 10,
  },
})
