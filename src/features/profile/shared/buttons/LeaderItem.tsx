import { StyleSheet, View } from 'react-native'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { CopiableLeaderKey } from '@/features/copy/leaders/api/leader'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

type Props = { leader: CopiableLeaderKey; onPress: () => void }

/** Somebody who can be copied, with what they have gained. */
export function LeaderItem({ leader, onPress }: Props) {
  const theme = useAppTheme()
  const { colors, typography } = theme
  const { id, copy_lead_name, thumbnail, exchange, all_time_profit } = leader
  return (
    <Pressable
      focusInside
      role="link"
      underlayColor={colors.Gray07}
      onPress={onPress}
      style={[styles.row, { backgroundColor: colors.Container }]}
    >
      <ZelThumbnail id={id} uri={thumbnail} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} font="bodyMedium2_Bold">
          {copy_lead_name}
        </Text>
        <ExchangeTag exchange={exchange} textStyle={typography.caption1} />
      </View>
      <Text font="bodyTitle" style={{ color: getPriceUpDownColorMode(theme, all_time_profit) }}>
        {all_time_profit === undefined ? '-' : `${displayPercent(all_time_profit)}%`}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_10,
  },
  picture: { width: 50, height: 50 },
  texts: { flex: 1, gap: spacing.spacing_03 },
})
