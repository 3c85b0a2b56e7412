import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/Text/Text'
import { More } from './More'

type Props = { title: string; onPressMore: () => void }

/** Heads a section of the home page, and leads to the page behind it. */
export function HomeSectionHeader({ title, onPressMore }: Props) {
  return (
    <View style={styles.header}>
      <Text role="heading" aria-level={2} font="bodyTitle">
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
