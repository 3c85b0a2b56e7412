import { FlashList } from '@shopify/flash-list'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import type { SearchUserRecord } from '../api/search'
import { SearchUserItem } from './SearchUserItem'

type Props = Load & {
  searchText: string
  openProfile: (record: SearchUserRecord) => void
}
type Load = {
  /** Unknown until the answer is there. */
  users?: SearchUserRecord[]
  failure?: Error
  refetch: () => unknown
}

/** Whom a search has found, or why there is nobody. */
export const SearchUserList = ({ searchText, openProfile, ...load }: Props) => (
  <FlashList
    data={load.users}
    renderItem={({ item }) => <SearchUserItem {...item} openProfile={openProfile} />}
    ListEmptyComponent={<NoUsers searchText={searchText} {...load} />}
    keyboardShouldPersistTaps="handled"
  />
)

/** A text of one or two characters has hardly begun: it is too early to speak of nobody. */
const JUDGED_LENGTH = 3

function NoUsers({ searchText, users, failure, refetch }: Load & { searchText: string }) {
  if (searchText === '') {
    return <Nobody icon="clock" text={getMessage('SearchUser.SearchUser.search.initial.title')} />
  }
  if (failure) return <LoadFailed failure={failure} onTryAgain={refetch} />
  if (searchText.length < JUDGED_LENGTH) return null
  if (!users) return <Searching />
  return (
    <Nobody icon="magnifying-glass" text={getMessage('SearchUser.SearchUser.search.empty.title')} />
  )
}

/** Comes in slowly: most answers are there before the next key, and nothing may flash up between two. */
function Searching() {
  const opacity = useSharedValue(0)
  useEffect(() => opacity.set(withDelay(250, withTiming(1, { duration: 250 }))), [opacity])
  return (
    <Animated.View style={[styles.searching, useAnimatedStyle(() => ({ opacity: opacity.get() }))]}>
      <Loading isLoading size={40} />
    </Animated.View>
  )
}

function Nobody({ icon, text }: { icon: IconName; text: string }) {
  const { colors, typography } = useAppTheme()
  return (
    <EmptyView
      icon={<Icon name={icon} size={40} color={colors.Gray03} />}
      text={text}
      textStyle={[typography.bodyLarge, { color: colors.Gray02 }]}
    />
  )
}

const styles = StyleSheet.create({ searching: { alignItems: 'center', paddingTop: 80 } })
