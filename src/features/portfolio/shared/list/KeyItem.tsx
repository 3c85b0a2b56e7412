import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SECOND } from '@/core/config/time'
import { useCurrency } from '@/core/display/currencies'
import { displayApproximateBalance, displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { isUnread } from '@/core/profiles/isUnread'
import type { ProfileKeySummary } from '@/core/profiles/profile'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { TooltipIDs } from '@/ui/ZelToolTipAutoWrapper/toolTips'
import { ZelToolTipAutoWrapper } from '@/ui/ZelToolTipAutoWrapper/ZelToolTipAutoWrapper'
import { FigureText } from './AssetColumns'
import { keyEarningsOf } from './keyEarnings'
import { isNewestKey } from './keyState'

type Props = {
  summary: ProfileKeySummary
  isExpanded: boolean
  isExact: boolean
  /** The user's own keys, on their own profile. */
  keys?: readonly ApiKeyRecord[]
  onToggle: (keyId: string) => void
}

/** The head of a key's block in a portfolio. */
export const KeyItem = memo(function KeyItem({
  summary,
  isExpanded,
  isExact,
  keys,
  onToggle,
}: Props) {
  const { colors } = useAppTheme()
  const { key_id, key_name } = summary
  return (
    <Pressable
      focusInside
      aria-expanded={isExpanded}
      underlayColor={colors.Gray08}
      onPress={() => onToggle(key_id)}
      style={[styles.head, { borderColor: colors.Gray07 }]}
    >
      <ExchangeLogo exchange={summary.exchange} iconStyle={styles.logo} alt="" />
      <View style={styles.names}>
        <ExchangeLabel key={key_id} summary={summary} keys={keys} />
        {key_name ? (
          <Text numberOfLines={1} font="caption1" color="Gray03">
            {key_name}
          </Text>
        ) : null}
      </View>
      <View style={styles.figures}>
        <Total summary={summary} isExact={isExact} />
      </View>
      <Icon name={isExpanded ? 'caret-up' : 'caret-down'} size={12} color={colors.Gray03} />
    </Pressable>
  )
})

function ExchangeLabel({ summary: { key_id, exchange }, keys }: Pick<Props, 'summary' | 'keys'>) {
  const name = useExchange(exchange)?.display_name
  const label = (
    <Text numberOfLines={1} font="bodyMedium2_Bold">
      {name}
    </Text>
  )
  if (!isNewestKey(key_id, keys)) return label
  return (
    <ZelToolTipAutoWrapper
      id={TooltipIDs.NewKey + key_id}
      type="default"
      content={getMessage('Profile.KeysList.KeyItem.assets.new.key.tooltip.title')}
      duration={10 * SECOND}
      layoutDuration={1500}
      isAlwaysTop
    >
      <View style={styles.tooltipTarget}>{label}</View>
    </ZelToolTipAutoWrapper>
  )
}

function Total({ summary, isExact }: Pick<Props, 'summary' | 'isExact'>) {
  const theme = useAppTheme()
  const { currency } = useCurrency()
  const { total_value } = summary
  if (isUnread(summary)) return <FigureText text="-" color="Gray03" />
  if (!isExact) {
    return (
      <FigureText text={displayApproximateBalance(currency, total_value)} font="bodyMedium2_Bold" />
    )
  }
  const { earnings, rate } = keyEarningsOf(summary)
  const rateText = rate === undefined ? '' : ` (${displayPercent(rate)}%)`
  const written = displayBalance(currency, earnings) + rateText
  return (
    <>
      <FigureText text={displayBalance(currency, total_value)} font="bodyMedium2_Bold" />
      <FigureText
        text={written}
        font="caption1"
        style={{ color: getPriceUpDownColorMode(theme, written) }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  head: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    borderTopWidth: 1,
  },
  logo: { width: 20, height: 20, marginRight: 0 },
  names: { flex: 1 },
  figures: { flexShrink: 1, maxWidth: '60%', alignItems: 'flex-end' },
  tooltipTarget: { alignSelf: 'flex-start' },
})
