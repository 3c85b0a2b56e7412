import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useExchangeNames } from '@/core/exchanges/exchanges'
import { getSymbolUrl } from '@/core/images/addresses'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { RankRecord } from '@/features/rankings/api/rank'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { Picture } from '@/ui/platform/Picture'
import { Text } from '@/ui/Text/Text'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import type { RankItemType } from './rankItemType'

type Props = { itemType: RankItemType } & Pick<
  RankRecord,
  'name' | 'flags' | 'badges' | 'copy_exchanges' | 'active_exchanges' | 'exchanges'
>

/** Who a trader is, and where they trade. */
export const RankUserInfoComponent = memo(function RankUserInfoComponent({
  itemType,
  name,
  flags = [],
  badges = [],
  copy_exchanges = [],
  active_exchanges = [],
}: Props) {
  const { colors } = useAppTheme()
  const exchangeNames = useExchangeNames(active_exchanges)
  const isCopied = copy_exchanges.length > 0
  const isBlofinLeader = itemType === 'league' && badges.includes('blofin')
  return (
    <View style={styles.cell}>
      <View style={styles.line}>
        <Text numberOfLines={1} font="bodyMedium1" style={styles.shrinks}>
          {name}
        </Text>
        {flags[0] && (
          <Picture
            source={getSymbolUrl(flags[0])}
            style={[styles.mark, styles.round, styles.flag, { borderColor: colors.Gray05 }]}
          />
        )}
        {badges.includes('okex') && <OkxBadge />}
      </View>
      {(isCopied || isBlofinLeader || exchangeNames !== '') && (
        <View style={[styles.line, styles.secondLine]}>
          {isCopied && (
            <ZelTextBadge
              text={getMessage('Rank.UserRankItem.copyAvailable')}
              textStyle={{ color: colors.Primary }}
              containerStyle={{ backgroundColor: colors.Primary_Tint01 }}
            />
          )}
          {isBlofinLeader && <BlofinLeader />}
          <Text numberOfLines={1} font="caption2" color="Gray03" style={styles.shrinks}>
            {exchangeNames}
          </Text>
        </View>
      )}
    </View>
  )
})

function OkxBadge() {
  return (
    <View style={styles.line}>
      <ExchangeLogo exchange="okex" iconStyle={[styles.mark, styles.round]} />
      <Text font="badge" style={styles.strong}>
        OKX
      </Text>
    </View>
  )
}

function BlofinLeader() {
  const { isDark } = useAppTheme()
  const look = isDark ? styles.leaderDark : styles.leaderLight
  return (
    <View style={[styles.leader, { backgroundColor: look.backgroundColor }]}>
      <ExchangeLogo exchange="blofin" iconStyle={[styles.mark, styles.round]} />
      <Text font="badge" style={[styles.strong, { color: look.color }]}>
        Leader
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: { flex: 1, gap: 3, marginRight: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  // As high as its badges, so that the names of all rows stand alike.
  secondLine: { height: 19 },
  shrinks: { flexShrink: 1 },
  mark: { width: 14, height: 14, marginRight: 0 },
  round: { borderRadius: rounded.radius_full },
  flag: { borderWidth: 1 },
  strong: { fontWeight: '700' },
  leader: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    borderRadius: rounded.radius_10,
    paddingRight: 5,
  },
  leaderDark: { backgroundColor: '#4C321D', color: '#FFBD93' },
  leaderLight: { backgroundColor: '#FFF3E5', color: '#9E5400' },
})
