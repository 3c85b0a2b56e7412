import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { boldWeight } from '@/core/theme/typography'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { Text } from '@/ui/Text/Text'

/** Rows that belong together, under their title. */
export function SettingsSection({ title, children }: { title: string; children: ReactNode }) {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    section: {
      paddingTop: spacing.spacing_20,
      paddingBottom: spacing.spacing_10,
      borderBottomWidth: 1,
      borderColor: colors.Gray07,
    },
    title: {
      ...typography.caption1,
      fontWeight: boldWeight,
      color: colors.Gray02,
      paddingBottom: spacing.spacing_05,
    },
  })
