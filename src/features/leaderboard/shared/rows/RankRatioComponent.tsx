import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'

/** Among which part of all traders the user is. */
export function RankRatioComponent({ allTimeRankRatio = 0 }: { allTimeRankRatio?: number }) {
  const { colors, typography } = useAppTheme()
  const style = [typography.caption3, styles.text, { color: colors.Gray02 }]
  return (
    <View style={styles.cell}>
      <Text style={style}>{getMessage('Leaderboard.user.item.top')}</Text>
      {allTimeRankRatio ? (
        <Text style={[style, { color: colors.Primary_Shade }]}>
          {/* The very first would be among 0.00% of all. */}
          {Math.max(allTimeRankRatio, 0.01).toFixed(allTimeRankRatio < 1 ? 2 : 0)}%
        </Text>
      ) : (
        <Text style={style}>-</Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  cell: { width: 50, alignItems: 'center' },
  text: { fontWeight: '700' },
})
