import { StyleSheet, View } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'
import { WarningInfo } from '../WarningInfo/WarningInfo'

/** What stands in place of a content that couldn't be loaded. */
export function ApiErrorView({ error, onRefresh }: { error?: string; onRefresh?: () => void }) {
  const styles = useThemeStyleSheet(createStyles)
  if (!error) return null
  return (
    <View style={styles.container}>
      <WarningInfo size={120} />
      <View style={styles.box}>
        <Text style={styles.error}>{error}</Text>
      </View>
      <Pressable hitSlop={12} activeOpacity={0.5} onPress={onRefresh}>
        <Text style={styles.tryAgain}>{getMessage('components.ApiErrorView.tryAgain')}</Text>
      </Pressable>
    </View>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      padding: spacing.spacing_15,
      borderRadius: rounded.radius_05,
    },
    box: {
      marginBottom: spacing.spacing_10,
      padding: spacing.spacing_15,
      borderRadius: rounded.radius_10,
      backgroundColor: colors.Gray09,
    },
    error: { ...typography.bodyMedium1, color: colors.Gray02, textAlign: 'center' },
    tryAgain: { ...typography.bodyMedium2_Bold, color: colors.Primary_Shade },
  })
