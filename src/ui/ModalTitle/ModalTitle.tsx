import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { Text } from '../Text/Text'

/** The title line of a sheet. */
export function ModalTitle({ title, style }: { title?: string; style?: StyleProp<TextStyle> }) {
  const styles = useThemeStyleSheet(createStyles)
  if (!title) return <View style={styles.room} />
  return (
    <Text role="heading" aria-level={2} style={[styles.title, style]}>
      {title}
    </Text>
  )
}

const createStyles = ({ typography }: AppTheme) =>
  StyleSheet.create({
    title: {
      ...typography.bodyTitle,
      fontWeight: '700',
      textAlign: 'center',
      paddingBottom: spacing.spacing_10,
    },
    room: { paddingBottom: spacing.spacing_10 },
  })
