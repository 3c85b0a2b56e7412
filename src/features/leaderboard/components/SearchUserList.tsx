import { FlashList } from '@shopify/flash-list'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import type { SearchUserRecord } from '../api/search'
import { SearchUserItem } from './SearchUserItem'

type Props = {
  users: SearchUserRecord[]
  isLoading: boolean
  searchText: string
  openProfile: (record: SearchUserRecord) => void
}

/** Whom a search has found, or why there is nobody. */
export const SearchUserList = ({ users, isLoading, searchText, openProfile }: Props) => (
  <FlashList
    data={users}
    renderItem={({ item }) => <SearchUserItem {...item} openProfile={openProfile} />}
    ListEmptyComponent={<NoUsers searchText={searchText} isLoading={isLoading} />}
    keyboardShouldPersistTaps="handled"
  />
)

/** A text of one or two characters has hardly begun: it is too early to speak of nobody. */
const JUDGED_LENGTH = 3

function NoUsers({ searchText, isLoading }: Pick<Props, 'searchText' | 'isLoading'>) {
  if (searchText === '') {
    return <Nobody icon="clock" text={getMessage('SearchUser.SearchUser.search.initial.title')} />
  }
  // Before the answer is there, nobody knows that there is nobody.
  if (isLoading || searchText.length < JUDGED_LENGTH) return null
  return (
    <Nobody icon="magnifying-glass" text={getMessage('SearchUser.SearchUser.search.empty.title')} />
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
