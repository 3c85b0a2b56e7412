/*
 * Shows two rows, the user's points and the service's token, each opening a web page. The point
 * query supplies the balance and the missions, and from the missions comes the number still to
 * claim, which decides whether the daily reminder is wrapped around the balance. Visitors see 0
 * points and no reminder, and their press opens the plain points page.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatComma } from '@/core/display/numbers'
import { getPointRedirectURL, webPage } from '@/core/http/redirectUrl'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { usePoint } from '@/features/rewards/queries/point'
import { pointsToClaim } from '@/features/rewards/shared/missions'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { useSignedPage } from '@/ui/shared/useSignedPage'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { DailyReminder } from './DailyReminder'

/**
 * A function, so that it can be called directly for visitors and also serve as the catch handler,
 * where it ignores the error.
 */
const pointPage = () => webPage('/account/point')

/** The points page knows the user where the service says who it is, and opens in any case. */
const ownPointPage = (userId: string) => getPointRedirectURL(userId).catch(pointPage)

/** The user's points, and the service's token. */
export function PointsBox({ isLogin }: { isLogin: boolean }) {
  const { colors } = useAppTheme()
  const { data: point, failure, refetch } = usePoint()
  // Fixed at 0 for visitors, whatever the query may still hold, so they get no reminder.
  const toClaim = isLogin ? pointsToClaim(point?.missions) : 0

  const { openPage, isOpening } = useSignedPage(refetch)
  // A signed-in user's page needs an address made for their id, so openPage is given the function
  // that makes it. Visitors skip that step.
  const openPoints = () => {
    sendEvent('account__header_profile_point_pressed')
    void (isLogin ? openPage(ownPointPage) : openWeb(pointPage()))
  }
  const openToken = () => {
    sendEvent('account__header_profile_token_pressed')
    void openWeb(webPage('/token'))
  }

  // Undefined here means a signed-in user without data, which is not the same as having 0 points.
  const points = isLogin ? point?.current_point : 0
  // There are three cases. While nothing has arrived and nothing has failed, a shimmer stands in;
  // after a failure without data a dash is shown; otherwise the figure is. Data that is already
  // there stays visible even if a later load fails.
  const balance =
    isLogin && !point && !failure ? (
      <Shimmer width={50} height={18} style={styles.unknown} />
    ) : (
      <View style={styles.balance}>
        <Text font="bodyMedium1_Bold" style={styles.figure}>
          {points === undefined ? '-' : formatComma(points)}
        </Text>
        <Text font="bodySmall" color="Gray02">
          LP
        </Text>
      </View>
    )
  // With nothing to claim the balance stands bare. With 5 to claim, the same element becomes the
  // child of the reminder, which names the 5.
  return (
    <View style={[styles.box, { backgroundColor: colors.Gray08 }]}>
      <Row
        label={getMessage('Account.Account.point.label')}
        isOpening={isOpening}
        onPress={openPoints}
      >
        {toClaim > 0 ? <DailyReminder points={toClaim}>{balance}</DailyReminder> : balance}
      </Row>
      <Row label={getMessage('Account.Account.token.label')} onPress={openToken} />
    </View>
  )
}

/**
 * The token row has neither a balance nor a page that takes time to prepare, so both of those are
 * optional.
 */
type RowProps = { label: string; isOpening?: boolean; onPress: () => void; children?: ReactNode }

/**
 * The loading sign stands next to the label, so the balance stays in view while the page is being
 * opened.
 */
function Row({ label, isOpening, onPress, children }: RowProps) {
  const { colors } = useAppTheme()
  return (
    <Pressable focusInside activeOpacity={0.6} onPress={onPress} style={styles.row}>
      <View style={styles.label}>
        <Text numberOfLines={1} font="bodyMedium2">
          {label}
        </Text>
        <Icon name="caret-right" size={9} color={colors.Gray02} />
        <Loading isLoading={isOpening} size={16} />
      </View>
      {children}
    </Pressable>
  )
}

/**
 * Only the label may shrink, which leaves the balance its width. Tabular figures make all digits
 * equally wide, so the number does not jitter when it changes, and the baseline alignment sets the
 * small unit level with it.
 */
const styles = StyleSheet.create({
  box: { borderRadius: rounded.radius_10, paddingVertical: spacing.spacing_05 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
    height: 44,
    paddingHorizontal: spacing.spacing_15,
  },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  balance: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.spacing_03 },
  unknown: { borderRadius: rounded.radius_03 },
  figure: { fontVariant: ['tabular-nums'] },
})
