import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { RankSortType, type RankRecord } from '@/features/rankings/api/rank'
import { LEADERBOARD_USER_ITEM_HEIGHT } from '@/features/rankings/shared/layout'
import { Pressable } from '@/ui/platform/Pressable'
import { RankComponent } from './RankComponent'
import type { RankItemType } from './rankItemType'
import { RankRatioComponent } from './RankRatioComponent'
import { RankThumbnailComponent } from './RankThumbnailComponent'
import { RankUserInfoComponent } from './RankUserInfoComponent'
import { RankValueComponent } from './RankValueComponent'

type Props = RankRecord & {
  itemType: RankItemType
  scoreType?: RankSortType
  allTimeRankRatio?: number
  isOwn: boolean
  onPress: () => void
  /** Stands at the end of the row, beside what can be pressed: a button can't hold another. */
  button?: ReactNode
  /** How much of the row the button takes. */
  buttonRoom?: number
  /** There is none yet, or the button stands in its place. */
  hasNoValue?: boolean
}

/** A trader as every ranking of the app shows them. */
export function RankRow({
  itemType,
  scoreType = RankSortType.profit,
  allTimeRankRatio,
  isOwn,
  onPress,
  button,
  buttonRoom = 20,
  hasNoValue = false,
  ...record
}: Props) {
  const { colors } = useAppTheme()
  const { id, name, rank, score, earn, rank_change, created_at, thumbnail } = record
  const isTop = itemType === 'home_top'
  const tint = isTop ? colors.Primary_Tint02 : colors.Gray09
  return (
    <View testID="rank-row">
      <Pressable
        focusInside
        role="link"
        onPress={onPress}
        underlayColor={colors.Gray08}
        style={[styles.row, { paddingRight: buttonRoom }, isOwn && { backgroundColor: tint }]}
      >
        {isTop ? (
          <RankRatioComponent allTimeRankRatio={allTimeRankRatio} />
        ) : (
          <RankComponent
            itemType={itemType}
            rank={rank}
            rank_change={rank_change}
            created_at={created_at}
          />
        )}
        <RankThumbnailComponent itemType={itemType} id={id} thumbnail={thumbnail} rank={rank} />
        <RankUserInfoComponent
          itemType={itemType}
          name={name}
          flags={record.flags}
          badges={record.badges}
          copy_exchanges={record.copy_exchanges}
          active_exchanges={record.active_exchanges}
        />
        {!hasNoValue && <RankValueComponent scoreType={scoreType} score={score} earn={earn} />}
      </Pressable>
      {button && <View style={styles.button}>{button}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { height: LEADERBOARD_USER_ITEM_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  button: { position: 'absolute', right: 20, top: 0, bottom: 0, justifyContent: 'center' },
})
