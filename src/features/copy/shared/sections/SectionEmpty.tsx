import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon, type IconName } from '@/ui/Icon/Icon'

/** Says inside a section that there is nothing to list. */
export function SectionEmpty({ icon, text }: { icon: IconName; text: string }) {
  const { colors } = useAppTheme()
  return (
    <EmptyView
      icon={<Icon name={icon} size={30} color={colors.Gray04} />}
      text={text}
      textStyle={{ color: colors.Gray03 }}
      containerStyle={styles.place}
    />
  )
}

const styles = StyleSheet.create({
  place: { minHeight: 100, gap: spacing.spacing_10, paddingVertical: spacing.spacing_15 },
})
