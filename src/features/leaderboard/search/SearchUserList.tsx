import { FlashList } from '@shopify/flash-list'
import { useEffect } from 'react'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import type { SearchUserRecord } from '../api/search'
import { SearchUserItem } from './SearchUserItem'

type Props = {
  users: SearchUserRecord[]
  searchText: string
  openProfile: (record: SearchUserRecord) => void
}

/** Whom a search has found, or why there is nobody. */
export const SearchUserList = ({ users, searchText, openProfile }: Props) => (
  <FlashList
    data={users}
    renderItem={({ item }) => <SearchUserItem {...item} openProfile={openProfile} />}
    ListEmptyComponent={<NoUsers searchText={searchText} />}
    keyboardShouldPersistTaps="handled"
  />
)

/** A text of one or two characters has hardly begun: it is too early to speak of nobody. */
const JUDGED_LENGTH = 3

function NoUsers({ searchText }: { searchText: string }) {
  if (searchText === '') {
    return <Nobody icon="clock" text={getMessage('SearchUser.SearchUser.search.initial.title')} />
  }
  return searchText.length < JUDGED_LENGTH ? null : <NobodyFound />
}

/** Nobody is found until the answer is there, but this mustn't flash up between two keys. */
function NobodyFound() {
  const opacity = useSharedValue(0)
  useEffect(() => opacity.set(withDelay(250, withTiming(1, { duration: 250 }))), [opacity])
  return (
    <Animated.View style={useAnimatedStyle(() => ({ opacity: opacity.get() }))}>
      <Nobody
        icon="magnifying-glass"
        text={getMessage('SearchUser.SearchUser.search.empty.title')}
      />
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
