import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'

/** One look of a component on its gallery page, under the name of that look. */
export function Look({ name, children }: { name: string; children: ReactNode }) {
  const { colors, typography } = useAppTheme()
  return (
    <View style={styles.look}>
      <Text style={[typography.caption1, { color: colors.Gray02 }]}>{name}</Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ look: { gap: 8, marginBottom: 24, alignItems: 'stretch' } })
