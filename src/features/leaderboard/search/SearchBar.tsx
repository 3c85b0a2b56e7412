import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'

type Props = { searchText: string; setSearchText: (text: string) => void }

export function SearchBar({ searchText, setSearchText }: Props) {
  const { colors } = useAppTheme()
  return (
    <ZelTextInput
      autoFocus
      returnKeyType="done"
      icon={<Icon name="magnifying-glass" size={20} color={colors.Gray01} />}
      placeholder={getMessage('SearchUser.SearchUser.search.placeholder')}
      value={searchText}
      onChangeText={setSearchText}
    />
  )
}
