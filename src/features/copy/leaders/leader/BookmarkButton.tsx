import { getMessage } from '@/i18n/getMessage'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { useBookmarkedLeader } from '../queries/bookmarkedLeader'
import { FavoriteIcon } from '../shared/FavoriteIcon'

/** Marks the leader on the screen as a favourite, or no longer. */
export function BookmarkButton({ id, name = '' }: { id: string; name?: string }) {
  const { isBookmarkedLeader, handleBookmark } = useBookmarkedLeader()
  const isOn = isBookmarkedLeader(id)
  return (
    <HeaderButton
      side="right"
      aria-pressed={isOn}
      aria-label={getMessage('Spoken.favorite', { name })}
      onPress={() => handleBookmark(id)}
    >
      <FavoriteIcon isOn={isOn} />
    </HeaderButton>
  )
}
