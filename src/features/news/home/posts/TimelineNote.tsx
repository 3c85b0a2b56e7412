import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'

/** What stands between the posts: the day that begins, or how new they are. */
export function TimelineNote({ icon, text }: { icon: IconName; text: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.note}>
      <Icon name={icon} size={12} color={colors.Gray03} />
      <Text font="caption1" color="Gray03">
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_10,
  },
})
