/*
 * Draws the same filled star in both states, so only the colour tells on from off.
 */
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'

/** The star of favourite leaders. */
export function FavoriteIcon({ isOn, size = 20 }: { isOn: boolean; size?: number }) {
  const { colors } = useAppTheme()
  return <Icon filled name="star" size={size} color={isOn ? colors.Tag_Yellow : colors.Gray06} />
}
