import { StyleSheet } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '@/ui/platform/Pressable'
import type { SearchUserRecord } from '../api/search'
import { SearchUserInfo } from './SearchUserInfo'

type Props = SearchUserRecord & { openProfile: (record: SearchUserRecord) => void }

export function SearchUserItem({ openProfile, ...record }: Props) {
  const { colors } = useAppTheme()
  const open = () => {
    sendEvent('search_user__search_user_item_clicked')
    openProfile(record)
  }
  return (
    <Pressable
      focusInside
      role="link"
      underlayColor={colors.Gray06}
      onPress={open}
      style={styles.row}
    >
      <SearchUserInfo {...record} />
    </Pressable>
  )
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 20 } })
