import type { StyleProp, ViewStyle } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { useAreBookmarksKnown } from '../queries/bookmarkedLeader'
import { FavoriteIcon } from './FavoriteIcon'

type Props = {
  /** The leader's. */
  name?: string
  isOn: boolean
  onPress: () => void
  hitSlop?: number
  style?: StyleProp<ViewStyle>
}

/** Marks a leader in a list. It lies above their card, not in it: a button must hold no other one. */
export function FavoriteStar({ name = '', isOn, onPress, hitSlop = 15, style }: Props) {
  const isKnown = useAreBookmarksKnown()
  return (
    <Pressable
      hitSlop={hitSlop}
      disabled={!isKnown}
      aria-pressed={isKnown ? isOn : undefined}
      aria-label={getMessage('Spoken.favorite', { name })}
      onPress={onPress}
      style={[style, !isKnown && { opacity: 0 }]}
    >
      <FavoriteIcon isOn={isOn} />
    </Pressable>
  )
}
