import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

/** The title of a part of the page, and the way to all of it. */
export const SectionHeader = ({ title, onSeeAll }: { title: string; onSeeAll: () => void }) => (
  <View style={styles.row}>
    <Text role="heading" aria-level={2} font="headline">
      {title}
    </Text>
    <Pressable
      role="link"
      aria-label={`${title}: ${getMessage('News.News.breaking.seeAll.text.button')}`}
      hitSlop={12}
      onPress={onSeeAll}
      style={styles.link}
    >
      <Text font="bodySmall">{getMessage('News.News.breaking.seeAll.text.button')}</Text>
      <Icon name="caret-right" size={10} />
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: spacing.spacing_20,
    paddingBottom: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
})
