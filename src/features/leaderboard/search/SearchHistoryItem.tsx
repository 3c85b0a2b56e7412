import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import type { SearchUserRecord } from '../api/search'
import { SearchUserInfo } from './SearchUserInfo'

type Props = SearchUserRecord & {
  openProfile: (record: SearchUserRecord) => void
  deleteAction: (name: string) => void
}

export function SearchHistoryItem({ openProfile, deleteAction, ...record }: Props) {
  const { name } = record
  const open = () => {
    sendEvent('search_user__history_user_item_clicked')
    openProfile(record)
  }
  return (
    <View style={styles.row}>
      <Pressable focusInside role="link" activeOpacity={0.5} onPress={open} style={styles.content}>
        <SearchUserInfo {...record} />
      </Pressable>
      <Pressable
        hitSlop={DELETE_SLOP}
        aria-label={getMessage('Spoken.delete', { name })}
        onPress={() => deleteAction(name)}
        style={styles.delete}
      >
        <Icon name="x" size={10} />
      </Pressable>
    </View>
  )
}

const DELETE_SLOP = { top: 20, bottom: 20, left: 10, right: 10 }

const styles = StyleSheet.create({
  // The touch area of a delete button ends where the next row begins.
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 8, overflow: 'hidden' },
  content: { flex: 1, paddingLeft: 20 },
  delete: { padding: 10 },
})
