import { StyleSheet, View } from 'react-native'
import { formatDateLong } from '@/core/display/dates'
import { useExchange } from '@/core/exchanges/exchanges'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { useQueryGetCopier } from '../queries/copyBot'
import { RunningState } from '../shared/RunningState'

/** Who copies whom, since when, and whether the bot runs. */
export function CopybotHeader({ copyBotId }: { copyBotId: string }) {
  const { colors } = useAppTheme()
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const exchange = useExchange(bot.exchange)
  const date = formatDateLong(bot.start_at, getMessage('utils.common.getRelativeTime.date.format'))
  return (
    <View style={styles.header}>
      <ZelThumbnail
        isZoomable
        id={bot.copy_key_id}
        uri={bot.thumbnail ?? bot.copy_key?.thumbnail}
        style={styles.picture}
      />
      <View style={styles.lines}>
        <ExchangeTag
          exchange={bot.copy_key?.exchanges?.[0]}
          iconStyle={styles.exchange}
          textStyle={styles.exchangeName}
        />
        <View style={styles.sides}>
          <Text font="bodyMedium2_Bold" numberOfLines={1} style={styles.copier}>
            {bot.copier_name || exchange?.display_name}
          </Text>
          <Icon name="arrow-right" size={15} color={colors.Gray02} />
          <Text font="bodyMedium2_Bold" numberOfLines={1} style={styles.leader}>
            {bot.leader_name}
          </Text>
        </View>
        <View style={styles.line}>
          <Text font="caption1" color="Gray03" style={styles.since}>
            {getMessage('Copybot.Copybot.header.date.title', { date })}
          </Text>
          <RunningState status={bot.status} font="caption1" gap={spacing.spacing_05} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  picture: { width: 40, height: 40 },
  lines: { flex: 1, gap: spacing.spacing_03 },
  exchange: { width: 12, height: 12, marginRight: spacing.spacing_03 },
  exchangeName: { fontSize: 12, lineHeight: 16 },
  sides: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
  // A long name leaves the other one its half.
  copier: { flexShrink: 0, maxWidth: '47%' },
  leader: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  since: { flexShrink: 1 },
})
