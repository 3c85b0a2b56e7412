import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { phoneWide } from '@/ui/shared/phoneWide'
import { ZelKeyboardAvoidingView } from '@/ui/ZelKeyboardAvoidingView/ZelKeyboardAvoidingView'
import { useCacheGetSearch } from '../queries/search'
import { SearchBar } from './SearchBar'
import { SearchHistoryList } from './SearchHistoryList'
import { SearchUserList } from './SearchUserList'
import { useSearchHistory } from './useSearchHistory'

/** Finds users and copy leaders by name. */
export function SearchUser() {
  const { colors } = useAppTheme()
  const [searchText, setSearchText] = useState('')
  // Keyboards put a space behind a word that they have suggested.
  const name = searchText.trim()
  const search = useCacheGetSearch(name)
  const { searchHistory, updateSearchHistory, openProfile } = useSearchHistory()
  useLogEnterPage('Search user')

  return (
    <View style={[styles.screen, { backgroundColor: colors.Background }]}>
      <ZelKeyboardAvoidingView>
        <View style={styles.field}>
          <SearchBar searchText={searchText} setSearchText={setSearchText} />
        </View>
        {name === '' && searchHistory ? (
          <SearchHistoryList
            searchHistory={searchHistory}
            updateSearchHistory={updateSearchHistory}
            openProfile={openProfile}
          />
        ) : (
          <SearchUserList load={search} searchText={name} openProfile={openProfile} />
        )}
      </ZelKeyboardAvoidingView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { ...phoneWide, flex: 1 },
  field: { paddingHorizontal: 20, paddingBottom: 20 },
})
