import { StyleSheet, View } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Text } from '@/ui/Text/Text'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { SuggestedTraderRecord } from '../api/suggestions'

const SHOWN_EXCHANGES = 3

/** Who a recommended trader is, and where they trade. */
export function SuggestedTraderHeader({
  username,
  thumbnail,
  copy_allowed,
  exchanges = [],
}: SuggestedTraderRecord) {
  const { colors, typography } = useAppTheme()
  const more = exchanges.length - SHOWN_EXCHANGES
  const text = [typography.caption1, { color: colors.Gray02 }]
  return (
    <View style={styles.header}>
      <ZelThumbnail uri={thumbnail} style={styles.picture} />
      <View style={styles.line}>
        <Text numberOfLines={1} font="bodyTitle" style={styles.name}>
          {username}
        </Text>
        {copy_allowed && (
          <ZelTextBadge
            text={getMessage('SuggestedTrader.SuggestedTraderItem.copy')}
            textStyle={{ color: colors.Background }}
            containerStyle={[styles.copy, { backgroundColor: colors.Blue }]}
          />
        )}
      </View>
      <View style={styles.exchanges}>
        {exchanges.slice(0, SHOWN_EXCHANGES).map(exchange => (
          <ExchangeTag key={exchange} exchange={exchange} textStyle={text} />
        ))}
        {more > 0 && <Text style={[text, styles.more]}>+{more}</Text>}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 7 },
  picture: { width: 60, height: 60, borderRadius: rounded.radius_full },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { maxWidth: 190, flexShrink: 1 },
  copy: { borderRadius: rounded.radius_full },
  exchanges: { flexDirection: 'row', justifyContent: 'center', gap: 15 },
  more: { marginLeft: -10 },
})
