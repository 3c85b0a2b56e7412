import { useIsFocused } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { useCacheGetNotiBadgeCount } from '@/features/notifications/queries/notificationBadge'
import { NotificationButton } from '@/features/notifications/shared/NotificationButton'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { useArrowKeys } from '@/ui/platform/useArrowKeys'

const LEAST_TOP = 40
const LABEL_WIDTH = 120

const labels = [
  { text: 'copy', event: 'copytrading_tab__toggle_to_copytrading_pressed' },
  { text: 'leader', event: 'copytrading_tab__toggle_to_copyleading_pressed' },
] as const

type Props = {
  /** The page that the pager rests on. */
  page: number
  /** Where the pager is on its way from the first page (0) to the second (1). */
  scrollOffset: SharedValue<number>
  goToPage: (page: number) => void
}

/** Switches between the two sides of copy trading, and moves along with the pager. */
export function CopyTradingHeader({ page, scrollOffset, goToPage }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const { top } = useSafeAreaInsets()
  const { notificationCount } = useCacheGetNotiBadgeCount(useIsFocused())
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: scrollOffset.get() * LABEL_WIDTH }],
  }))
  return (
    <View style={{ paddingTop: Math.max(top, LEAST_TOP) }}>
      <View ref={useArrowKeys('tab')} role="tablist" style={styles.capsule}>
        <Animated.View style={[styles.pill, slide]} />
        {labels.map(({ text, event }, at) => (
          <Pressable
            key={text}
            role="tab"
            aria-selected={page === at}
            hitSlop={{ top: 5, bottom: 5 }}
            onPress={() => {
              sendEvent(event)
              goToPage(at)
            }}
            style={styles.label}
          >
            <LabelText at={at} scrollOffset={scrollOffset}>
              {getMessage(`CopyTrading.CopyTrading.tab.${text}`)}
            </LabelText>
          </Pressable>
        ))}
      </View>
      <View style={styles.right}>
        <NotificationButton
          count={notificationCount}
          event="copytrading__header_right_alarm_icon_pressed"
          style={styles.bell}
        />
      </View>
    </View>
  )
}

type LabelTextProps = { at: number; scrollOffset: SharedValue<number>; children: string }

/** Strong while its page is in view. */
function LabelText({ at, scrollOffset, children }: LabelTextProps) {
  const { colors, typography } = useAppTheme()
  const range = at === 0 ? [colors.Gray01, colors.Gray03] : [colors.Gray03, colors.Gray01]
  const color = useAnimatedStyle(() => ({
    color: interpolateColor(scrollOffset.get(), [0, 1], range),
  }))
  return (
    <Animated.Text
      allowFontScaling={false}
      numberOfLines={1}
      style={[typography.bodyMedium2_Bold, color]}
    >
      {children}
    </Animated.Text>
  )
}

const createStyles = ({ colors, isDark }: AppTheme) =>
  StyleSheet.create({
    capsule: {
      flexDirection: 'row',
      alignSelf: 'center',
      height: 34,
      marginVertical: 8,
      borderRadius: rounded.radius_full,
      backgroundColor: colors.Transparent_2,
    },
    pill: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: 0,
      width: LABEL_WIDTH,
      borderRadius: rounded.radius_full,
      backgroundColor: colors.Card,
      boxShadow: isDark ? undefined : '0 1px 4px #0000001A',
    },
    label: { width: LABEL_WIDTH, alignItems: 'center', justifyContent: 'center' },
    right: { position: 'absolute', right: 0, bottom: 5 },
    bell: { height: 40, marginRight: 0, paddingLeft: spacing.spacing_10, paddingRight: 16 },
  })
