/*
 * Shows two parties side by side with an arrow from the copier to the leader, small in a list row
 * or large in a sheet. Names and the leader's picture come from the bot, while the copier's
 * picture comes from the signed-in user's own record. The bot may be absent, and then its fields
 * are simply undefined.
 */
import { StyleSheet, View } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import { useCached } from '@/core/query/useCached'
import { useSignedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { meOf } from '@/core/session/useMe'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { PreviousCopyBot } from '@/features/copy/bots/api/copierPrevious'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

type Props = {
  bot?: PreviousCopyBot
  /** With large pictures above the names. */
  isLarge?: boolean
}

/** Who copied, and whom. */
export function CopyParties({ bot, isLarge = false }: Props) {
  const { colors } = useAppTheme()
  const exchange = useExchange(bot?.exchange)
  // The selector takes just the picture out of the cached record, and gives undefined while there
  // is no record.
  const myThumbnail = useCached(meOf(useSignedInId()).queryKey, (me?: MeRecord) => me?.thumbnail)
  return (
    <View style={[styles.parties, isLarge && styles.wide]}>
      <Party
        name={bot?.copier_name || exchange?.display_name}
        thumbnail={myThumbnail}
        isLarge={isLarge}
      />
      <Icon name="arrow-right" size={15} color={colors.Gray03} />
      <Party name={bot?.leader_name} thumbnail={bot?.leader_thumbnail} isLarge={isLarge} />
    </View>
  )
}

type PartyProps = { name?: string; thumbnail?: string; isLarge: boolean }

function Party({ name, thumbnail, isLarge }: PartyProps) {
  const size = isLarge ? 30 : 16
  return (
    <View style={isLarge ? styles.column : styles.line}>
      <ZelThumbnail uri={thumbnail} style={{ width: size, height: size }} />
      <Text numberOfLines={1} font="bodyMedium2" style={styles.name}>
        {name}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  parties: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  wide: { alignSelf: 'stretch' },
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  column: { flex: 1, alignItems: 'center', gap: spacing.spacing_05 },
  name: { flexShrink: 1 },
})
