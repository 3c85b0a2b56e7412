import { getMessage } from '@/i18n/getMessage'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { useAreBookmarksKnown, useBookmarkedLeader } from '../queries/bookmarkedLeader'
import { FavoriteIcon } from '../shared/FavoriteIcon'

/** Marks the leader on the screen as a favourite, or no longer. */
export function BookmarkButton({ id, name = '' }: { id: string; name?: string }) {
  const { isBookmarkedLeader, handleBookmark } = useBookmarkedLeader()
  const isKnown = useAreBookmarksKnown()
  const isOn = isBookmarkedLeader(id)
  return (
    <HeaderButton
      side="right"
      disabled={!isKnown}
      aria-pressed={isKnown ? isOn : undefined}
      aria-label={getMessage('Spoken.favorite', { name })}
      onPress={() => handleBookmark(id)}
      style={!isKnown && { opacity: 0 }}
    >
      <FavoriteIcon isOn={isOn} />
    </HeaderButton>
  )
}
