import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { phoneWide } from '@/ui/shared/phoneWide'
import type { HeaderNavigation } from '@/ui/shared/useScreenTitle'
import { useSettingsGround } from '@/ui/shared/useSettingsGround'

type Props = { navigation: HeaderNavigation; children: ReactNode }

/** A page of settings: cards below each other, on a ground that its header shares. */
export function SettingsPage({ navigation, children }: Props) {
  const ground = useSettingsGround(navigation)
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={ground?.page}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    gap: spacing.spacing_20,
    padding: spacing.spacing_20,
    paddingBottom: spacing.spacing_50,
  },
})
