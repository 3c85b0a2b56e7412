import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ONE_DAY_SECONDS } from '@/core/config/constants'
import { nowInSeconds } from '@/core/display/dates'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Sign } from '@/ui/platform/Sign'
import { Text } from '@/ui/Text/Text'
import type { RankItemType } from './rankItemType'

type Props = {
  itemType: RankItemType
  rank?: number
  rank_change?: number
  created_at?: number
}

/** A trader's place, and how it has changed. */
export const RankComponent = memo(function RankComponent({
  itemType,
  rank = 0,
  rank_change = 0,
  created_at = 0,
}: Props) {
  if (itemType === 'hot') return <View style={styles.empty} />
  const isNew = created_at > 0 && nowInSeconds() - created_at < ONE_DAY_SECONDS
  return (
    <View style={styles.rank}>
      <Text font="caption1" style={styles.figures}>
        {rank > 0 ? rank : '-'}
      </Text>
      {isNew && (
        <Text font="caption3">{getMessage('Leaderboard.LeagueItem.UserCardItem.badge.new')}</Text>
      )}
      {(rank_change > 0 || (rank_change < 0 && !isNew)) && <Change by={rank_change} />}
    </View>
  )
})

function Change({ by }: { by: number }) {
  const { colors } = useAppTheme()
  const hasRisen = by > 0
  const color = hasRisen ? colors.Primary_Shade : colors.Red_Shade
  const places = Math.abs(by)
  return (
    <Sign
      aria-label={getMessage(hasRisen ? 'Spoken.rankUp' : 'Spoken.rankDown', { places })}
      style={styles.change}
    >
      <Icon name={hasRisen ? 'arrow-up' : 'arrow-down'} size={10} color={color} />
      <Text font="caption3" style={[styles.figures, { color }]}>
        {places}
      </Text>
    </Sign>
  )
}

const styles = StyleSheet.create({
  empty: { width: 20 },
  rank: { width: 50, alignItems: 'center' },
  change: { flexDirection: 'row', alignItems: 'center' },
  figures: { fontVariant: ['tabular-nums'] },
})
