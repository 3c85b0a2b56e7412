/*
 * Draws how a portfolio splits over its tokens, as a ring with a legend, and its total value
 * below. tokenShares turns the raw entries into sorted shares, and the same array feeds the ring
 * and the legend, so both run in the same order. What the viewer may see is settled once and picks
 * the formatters for both money figures, while the percentages are shown either way. The currency
 * comes from useCurrency here and in the button beside the total, which opens the currency sheet.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import {
  displayApproximateBalance,
  displayApproximateBalanceShorthand,
  displayBalance,
  displayBalanceShorthand,
} from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import type { UserProfile } from '@/core/profiles/profile'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { CurrencyModal } from '@/ui/CurrencyModal/CurrencyModal'
import { DonutChart } from '@/ui/DonutChart/DonutChart'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { TokenLogo } from '@/ui/TokenLogo/TokenLogo'
import { visibilityOf } from '../visibility'
import { tokenShares } from './tokenShares'

/**
 * The picked fields keep their profile names; the two flags describe the viewer, so they come from
 * the caller and not from the profile.
 */
type Props = Pick<
  UserProfile,
  'token_distribution' | 'total_value' | 'is_masked' | 'privacy_level'
> & {
  isMe: boolean
  isManager: boolean
}

/**
 * The outer radius is half the size, 107.72 / 2 = 53.86, so the ring reaches the edge of its box
 * and the two must change together. Its band is 53.86 - 34.5 = 19.36 wide.
 */
const RING = { size: 107.72, innerRadius: 34.5, outerRadius: 53.86 }

/** How a portfolio is spread over tokens, and what it is worth. */
export function TokenDistribution({
  token_distribution,
  total_value,
  is_masked: isMasked,
  privacy_level: privacyLevel,
  ...viewer
}: Props) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  // The name and colour of the collected rest are passed in, because they depend on messages and
  // theme, which tokenShares does not read.
  const shares = tokenShares(token_distribution, {
    symbol: getMessage('Profile.TokenDistribution.others.title'),
    color: colors.Gray03,
  })
  // The rest object holds isMe and isManager, the props not taken out by name above. A prop added
  // later without being named there would land in this call too.
  const isExact = visibilityOf({ ...viewer, isMasked, privacyLevel }) === 'exact'
  // The exact and the approximate formatters take the same arguments, so one choice here serves
  // the calls below.
  const short = isExact ? displayBalanceShorthand : displayApproximateBalanceShorthand
  const long = isExact ? displayBalance : displayApproximateBalance
  // With no shares the ring gets a single grey segment. Its value of 1 is then the whole sum, so
  // it closes the circle. The centre shows a plain zero after the currency sign, while the total
  // line still formats total_value.
  const isEmpty = shares.length === 0
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} font="bodyTitle">
        {getMessage('Profile.Profile.ProfileDistributionContainer.title')}
      </Text>
      <View style={styles.chart}>
        <DonutChart
          {...RING}
          data={isEmpty ? [{ value: 1, color: colors.Gray08 }] : shares}
          centerText={isEmpty ? `${currency.unicode}0` : short(currency, total_value)}
          textStyle={{ fontSize: 13, fontWeight: '700', color: colors.Gray02 }}
        />
        <View style={styles.legend}>
          {isEmpty ? (
            <Text color="Gray02" style={styles.empty}>
              {getMessage('Profile.TokenDistribution.empty.text')}
            </Text>
          ) : (
            shares.map(({ symbol, logo, value }, at) => (
              <View key={at} screenReaderFocusable style={styles.row}>
                <TokenLogo portfolioToken logo={logo} width={14} height={14} />
                <Text numberOfLines={1} font="bodySmall" style={styles.symbol}>
                  {symbol}
                </Text>
                <Text font="bodySmall" style={styles.percent}>
                  {displayPercent(value)}%
                </Text>
              </View>
            ))
          )}
        </View>
      </View>
      <View style={styles.total}>
        <Text color="Gray02">{getMessage('Profile.TokenDistribution.total.title')}</Text>
        <Text font="bodyMedium2_Bold">{long(currency, total_value)}</Text>
        <CurrencyButton />
      </View>
    </View>
  )
}

function CurrencyButton() {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const sheet = useBottomSheetModal()
  const open = () => {
    sendEvent('profile__currency_menu_pressed')
    sheet.open()
  }
  return (
    <>
      <Pressable
        aria-haspopup="dialog"
        hitSlop={10}
        activeOpacity={0.5}
        onPress={open}
        style={styles.currency}
      >
        <Text>{currency.symbol}</Text>
        <Icon name="caret-down" size={10} color={colors.Gray02} filled />
      </Pressable>
      <CurrencyModal sheet={sheet} />
    </>
  )
}

/**
 * In a row the symbol takes the free width and stays on one line, which pushes the percentages to
 * the right edge, where digits of equal width line up.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
  chart: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_20,
  },
  legend: { flex: 1, maxWidth: 300, gap: spacing.spacing_05 },
  empty: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  symbol: { flex: 1 },
  percent: { fontVariant: ['tabular-nums'] },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_07,
  },
  currency: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
})
