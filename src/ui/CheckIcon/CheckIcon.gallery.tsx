/*
 * Shows the mark in both states, first in the theme's colours, then with one colour passed in for
 * the state that is shown.
 */
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { CheckIcon } from './CheckIcon'

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <>
      <Look name="selected, not selected">
        <CheckIcon isSelected />
        <CheckIcon isSelected={false} />
      </Look>
      <Look name="own colours">
        <CheckIcon isSelected selectedColor={colors.Blue} />
        <CheckIcon isSelected={false} disabledColor={colors.Gray07} />
      </Look>
    </>
  )
}
