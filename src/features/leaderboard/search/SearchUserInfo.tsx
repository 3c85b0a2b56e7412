import { StyleSheet, View } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { SearchUserRecord } from '../api/search'

const ROW_HEIGHT = 60

/** What a row of the search shows of a user or a copy leader. */
export function SearchUserInfo({ name, thumbnail, is_leader, exchange }: SearchUserRecord) {
  const { colors, typography } = useAppTheme()
  return (
    <View style={styles.row}>
      <ZelThumbnail uri={thumbnail} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} font="bodyMedium2">
          {name}
        </Text>
        {is_leader && (
          <ExchangeTag
            exchange={exchange}
            iconStyle={styles.logo}
            textStyle={[typography.caption1, { color: colors.Gray01 }]}
          />
        )}
      </View>
      {is_leader && (
        <View style={[styles.leader, { backgroundColor: colors.Brown_Tint01 }]}>
          <Text font="badge" color="Brown_Shade" style={styles.strong}>
            {getMessage('SearchUser.SearchUser.search.leader')}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, height: ROW_HEIGHT },
  picture: { width: 36, height: 36, borderRadius: rounded.radius_full },
  texts: { flex: 1, gap: 3 },
  logo: { width: 12, height: 12 },
  leader: { paddingHorizontal: 7, paddingVertical: 3, borderRadius: rounded.radius_10 },
  strong: { fontWeight: '700' },
})
