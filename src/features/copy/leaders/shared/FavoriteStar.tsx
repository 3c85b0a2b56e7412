import type { StyleProp, ViewStyle } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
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
export const FavoriteStar = ({ name = '', isOn, onPress, hitSlop = 15, style }: Props) => (
  <Pressable
    hitSlop={hitSlop}
    aria-pressed={isOn}
    aria-label={getMessage('Spoken.favorite', { name })}
    onPress={onPress}
    style={style}
  >
    <FavoriteIcon isOn={isOn} />
  </Pressable>
)
