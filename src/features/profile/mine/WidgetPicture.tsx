import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { WidgetCard } from '../shared/WidgetCard'

const APPS = [0, 1, 2, 3]
const SAMPLE = { name: 'Quillorn', balance: 10_000, daily_profit: 0.84 }

/** What the widget looks like between the apps of a home screen. */
export function WidgetPicture() {
  const { colors } = useAppTheme()
  const [loadedAt] = useState(() => new Date())
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.screen, { backgroundColor: colors.Primary_Tint03 }]}
    >
      <View style={[styles.widget, { backgroundColor: colors.Background }]}>
        <WidgetCard profile={{ ...SAMPLE, loadedAt }} currency={DEFAULT_CURRENCY} isDetailBalance />
      </View>
      <View style={styles.apps}>
        {APPS.map(app => (
          <View key={app} style={[styles.app, { backgroundColor: colors.Card }]} />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    width: 280,
    maxWidth: '100%',
    height: 180,
    justifyContent: 'center',
    gap: spacing.spacing_20,
    paddingHorizontal: spacing.spacing_20,
    borderRadius: rounded.radius_10,
  },
  widget: {
    gap: spacing.spacing_03,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_15,
    borderRadius: rounded.radius_15,
    boxShadow: '0 4px 12px #0000001f',
  },
  apps: { flexDirection: 'row', justifyContent: 'space-between' },
  app: { width: 40, height: 40, borderRadius: rounded.radius_10 },
})
