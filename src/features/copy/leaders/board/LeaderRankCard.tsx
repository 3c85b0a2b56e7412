import { StyleSheet, View } from 'react-native'
import { IS_NARROW } from '@/core/config/constants'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { CopyLeaderRankRecord } from '@/features/rankings/api/rank'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Pressable } from '@/ui/platform/Pressable'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { FavoriteStar } from '../shared/FavoriteStar'
import { RiskLevel } from '../shared/RiskLevel'

type Props = {
  leader: CopyLeaderRankRecord
  isFavorite: boolean
  onPress: () => void
  onPressStar: () => void
}

/** A leader on the board: who, where, with how much, and what came of it. */
export function LeaderRankCard({ leader, isFavorite, onPress, onPressStar }: Props) {
  const theme = useAppTheme()
  const { currency } = useCurrency()
  const { id, name = '', thumbnail, exchanges, aum, rank, score, risk_level } = leader
  return (
    <View>
      <Pressable
        focusInside
        role="link"
        onPress={onPress}
        underlayColor={theme.colors.Gray07}
        style={styles.row}
      >
        <ZelThumbnail id={id} uri={thumbnail} style={styles.picture} />
        <View style={styles.texts}>
          <Text font="bodyMedium2_Bold" numberOfLines={1}>
            {name}
          </Text>
          <View style={styles.facts}>
            <ExchangeTag
              exchange={exchanges?.[0]}
              iconStyle={styles.exchange}
              textStyle={theme.typography.caption2}
            />
            <Text
              font="caption2"
              color="Gray02"
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.aum}
            >
              AUM {displayBalance(currency, aum)}
            </Text>
          </View>
        </View>
        <View style={styles.result}>
          {rank ? (
            <Text
              font="bodyMedium2_Bold"
              style={[styles.score, { color: getPriceUpDownColorMode(theme, score) }]}
            >
              {displayPercent(score)}%
            </Text>
          ) : (
            <Text font="bodyMedium2_Bold">-</Text>
          )}
        </View>
      </Pressable>
      <FavoriteStar
        name={name}
        isOn={isFavorite}
        onPress={onPressStar}
        hitSlop={10}
        style={styles.star}
      />
      <View style={styles.risk}>
        <RiskLevel level={risk_level} />
      </View>
    </View>
  )
}

export const LeaderRankCardPlaceholder = () => (
  <View style={styles.row}>
    <Shimmer width={STAR} height={STAR} style={styles.star} />
    <Shimmer style={styles.picture} />
    <View style={styles.texts}>
      <Shimmer width={100} height={16} />
      <Shimmer width={120} height={11} />
    </View>
    <View style={styles.placeholders}>
      <Shimmer width={60} height={16} />
      <Shimmer width={60} height={RISK_HEIGHT} />
    </View>
  </View>
)

const HEIGHT = 64
const SIDE = spacing.spacing_20
const STAR = 20
const RISK_HEIGHT = 18

const styles = StyleSheet.create({
  row: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingLeft: SIDE + STAR + (IS_NARROW ? spacing.spacing_10 : spacing.spacing_15),
    paddingRight: SIDE,
  },
  picture: { width: 25, height: 25, borderRadius: rounded.radius_full },
  texts: { flex: 1, gap: spacing.spacing_03 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  exchange: { width: 12, height: 12, marginRight: spacing.spacing_03 },
  aum: { flexShrink: 1 },
  // As wide as the gauge below the score.
  result: { minWidth: 70, alignItems: 'flex-end', paddingBottom: RISK_HEIGHT + 3 },
  placeholders: { alignItems: 'flex-end', gap: spacing.spacing_03 },
  score: { fontVariant: ['tabular-nums'] },
  star: { position: 'absolute', left: SIDE, top: (HEIGHT - STAR) / 2 },
  risk: { position: 'absolute', right: SIDE, bottom: 11 },
})
