import { Children, Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Divider } from '@/ui/Divider/Divider'

/** Rows that belong together, on the ground of the settings. */
export function SettingsCard({ children }: { children: ReactNode }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.card, { backgroundColor: colors.BottomSheet }]}>
      {/* What isn't there has no line either. */}
      {Children.toArray(children).map((row, at) => (
        <Fragment key={at}>
          {at > 0 && <Divider />}
          {row}
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: rounded.radius_10, overflow: 'hidden' },
})
