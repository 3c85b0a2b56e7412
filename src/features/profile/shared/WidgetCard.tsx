import { StyleSheet, View } from 'react-native'
import appLogo from '@/assets/image/app_logo.png'
import type { CurrencyRecord } from '@/core/display/currency'
import { formatDate } from '@/core/display/dates'
import { displayBalance, displayBalanceShorthand } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { upDownColor } from '@/core/theme/colorRules'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Picture } from '@/ui/platform/Picture'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

export type WidgetProfile = {
  name: string
  thumbnail?: string
  /** In US dollars; null where the service doesn't know it. */
  balance?: number | null
  /** In percent, likewise. */
  daily_profit?: number | null
}

type Props = {
  profile: WidgetProfile & { loadedAt: Date }
  /** Without one there is no amount. */
  currency?: CurrencyRecord | null
  /** The whole balance, or a short form of it. */
  isDetailBalance: boolean
}

/** What the home-screen widget shows. Its twin is drawn by `modules/widget`: whatever changes here changes there. */
export function WidgetCard({ profile, currency, isDetailBalance }: Props) {
  const { colors } = useAppTheme()
  const { name, thumbnail, balance, daily_profit, loadedAt } = profile
  const display = isDetailBalance ? displayBalance : displayBalanceShorthand
  const time = formatDate(loadedAt, getMessage('utils.common.dateWithTime.dot.format3'))
  return (
    <>
      <View style={styles.row}>
        <ZelThumbnail uri={thumbnail} style={styles.picture} />
        <Text numberOfLines={1} font="bodyMedium2_Bold" style={styles.name}>
          {name}
        </Text>
        <Picture source={appLogo} style={styles.logo} />
        <Icon name="gear" size={16} color={colors.Gray03} />
      </View>
      <View style={styles.row}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.balance}>
          {balance == null ? '-' : currency && display(currency, balance)}
        </Text>
        {daily_profit != null && (
          <Text font="bodyMedium2_Bold" color={upDownColor(daily_profit)}>
            {`${displayPercent(daily_profit)}%`}
          </Text>
        )}
      </View>
      <View style={styles.row}>
        <Text font="caption1" color="Gray03">
          {getMessage('Widget.MultiLoginForWidget.update', { time })}
        </Text>
        <Icon name="arrows-clockwise" size={12} color={colors.Gray03} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_07 },
  picture: { width: 24, height: 24 },
  name: { flex: 1 },
  logo: { width: 20, height: 20, borderRadius: rounded.radius_05 },
  balance: { flex: 1, fontSize: 24, lineHeight: 32, fontWeight: '700' },
})
