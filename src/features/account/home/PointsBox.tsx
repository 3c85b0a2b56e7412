import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatComma } from '@/core/display/numbers'
import { getPointRedirectURL, webPage } from '@/core/http/redirectUrl'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { PointRecord } from '@/features/rewards/api/point'
import { pointsToClaim } from '@/features/rewards/shared/missions'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useSignedPage } from '@/ui/shared/useSignedPage'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { DailyReminder } from './DailyReminder'

const pointPage = () => webPage('/account/point')

/** The points page knows the user where the service says who it is, and opens in any case. */
const ownPointPage = (userId: string) => getPointRedirectURL(userId).catch(pointPage)

type Props = { isLogin: boolean; point?: PointRecord; refetchPoint: () => unknown }

/** The user's points, and the service's token. */
export function PointsBox({ isLogin, point, refetchPoint }: Props) {
  const { colors } = useAppTheme()
  const toClaim = isLogin ? pointsToClaim(point?.missions) : 0

  const { openPage } = useSignedPage(refetchPoint)
  const openPoints = () => {
    sendEvent('account__header_profile_point_pressed')
    void (isLogin ? openPage(ownPointPage) : openWeb(pointPage()))
  }
  const openToken = () => {
    sendEvent('account__header_profile_token_pressed')
    void openWeb(webPage('/token'))
  }

  const isUnknown = isLogin && point?.current_point === undefined
  const balance = isUnknown ? (
    <Shimmer width={50} height={18} style={styles.unknown} />
  ) : (
    <View style={styles.balance}>
      <Text font="bodyMedium1_Bold" style={styles.figure}>
        {formatComma(point?.current_point)}
      </Text>
      <Text font="bodySmall" color="Gray02">
        LP
      </Text>
    </View>
  )
  return (
    <View style={[styles.box, { backgroundColor: colors.Gray08 }]}>
      <Row label={getMessage('Account.Account.point.label')} onPress={openPoints}>
        {toClaim > 0 ? <DailyReminder points={toClaim}>{balance}</DailyReminder> : balance}
      </Row>
      <Row label={getMessage('Account.Account.token.label')} onPress={openToken} />
    </View>
  )
}

type RowProps = { label: string; onPress: () => void; children?: ReactNode }

function Row({ label, onPress, children }: RowProps) {
  const { colors } = useAppTheme()
  return (
    <Pressable focusInside activeOpacity={0.6} onPress={onPress} style={styles.row}>
      <View style={styles.label}>
        <Text numberOfLines={1} font="bodyMedium2">
          {label}
        </Text>
        <Icon name="caret-right" size={9} color={colors.Gray02} />
      </View>
      {children}
    </Pressable>
  )
}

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
