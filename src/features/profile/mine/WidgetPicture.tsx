import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'

const APPS = [0, 1, 2, 3]
const CURVE = 'M0 30C14 34 22 20 36 22S58 30 70 18 92 16 104 8 122 10 132 3'

/** What the widget looks like between the apps of a home screen. */
export function WidgetPicture() {
  const { colors } = useAppTheme()
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.screen, { backgroundColor: colors.Primary_Tint03 }]}
    >
      <View style={[styles.widget, { backgroundColor: colors.Background }]}>
        <View>
          <Text font="caption3" color="Gray03">
            {getMessage('Profile.ProfileBalance.title')}
          </Text>
          <Text font="bodyTitle">$24,860.15</Text>
          <Text font="badge" color="Primary_Shade">
            +12.40%
          </Text>
        </View>
        <Svg width={96} height={36} viewBox="0 0 132 40">
          <Path
            d={CURVE}
            fill="none"
            stroke={colors.Primary}
            strokeWidth={3}
            strokeLinecap="round"
          />
        </Svg>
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
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_15,
    boxShadow: '0 4px 12px #0000001f',
  },
  apps: { flexDirection: 'row', justifyContent: 'space-between' },
  app: { width: 40, height: 40, borderRadius: rounded.radius_10 },
})
