/*
 * Lays out three blocks from one leader: a card with picture, name and exchange tag, a tinted note
 * on payment, and the requirements with the minimum balance and the exchange. Everything
 * leader-specific comes from the `leader` prop, with only colours and the display currency taken
 * from hooks, so the component keeps no state of its own. The blocks are returned in a fragment,
 * which leaves the spacing between them to the parent.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { LeaderPortfolio } from '@/features/copy/leaders/api/leader'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Icon } from '@/ui/Icon/Icon'
import { LiText } from '@/ui/LiText/LiText'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

/** Who is to be copied, what that costs, and what it takes. */
export function LeaderTerms({ leader }: { leader: LeaderPortfolio }) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  // Undefined when the list is missing or empty. Both tags below get this one value, and `Choice`
  // in StartCopy picks the exchange the same way, so the exchange named here is the one whose keys
  // are offered there.
  const exchange = leader.exchanges?.[0]
  return (
    <>
      <View style={[styles.card, { borderColor: colors.Gray06 }]}>
        <ZelThumbnail id={leader.id} uri={leader.thumbnail} style={styles.picture} />
        <View style={styles.texts}>
          <Text font="bodyTitle" numberOfLines={1}>
            {leader.name}
          </Text>
          <ExchangeTag exchange={exchange} iconStyle={styles.icon} />
        </View>
      </View>
      <View style={[styles.fee, { backgroundColor: colors.Blue_Tint01 }]}>
        <Icon name="info" size={16} color={colors.Blue_Shade} />
        <Text font="bodySmall" color="Blue_Shade" style={styles.texts}>
          {getMessage('StartCopy.StartCopy.pay.desc').trim()}
        </Text>
      </View>
      <View style={styles.block}>
        <Text role="heading" aria-level={2} font="bodyTitle">
          {getMessage('StartCopy.StartCopy.requirements.title')}
        </Text>
        <LiText
          text={
            getMessage('StartCopy.StartCopy.requirements.minBalance.title') +
            displayBalance(currency, leader.min_balance)
          }
        />
        <View style={styles.line}>
          <LiText
            text={getMessage('StartCopy.StartCopy.requirements.exchange.title')}
            containerStyle={styles.label}
          />
          <ExchangeTag exchange={exchange} iconStyle={styles.icon} />
        </View>
      </View>
    </>
  )
}

/**
 * `texts` serves two rows: beside the picture and beside the info icon it takes the width that is
 * left, so long text stays inside the row. `label` may shrink but doesn't grow, which keeps the
 * exchange tag right behind its words.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_15,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  picture: { width: 50, height: 50 },
  texts: { flex: 1, gap: spacing.spacing_03 },
  icon: { width: 16, height: 16 },
  fee: {
    flexDirection: 'row',
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_05,
  },
  block: { gap: spacing.spacing_07 },
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
})
