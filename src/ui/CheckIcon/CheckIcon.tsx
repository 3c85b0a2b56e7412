/*
 * Draws a check mark in one of two colours by state; a colour passed in goes before the theme's,
 * which is Primary when selected and Gray05 when not.
 */
import { memo } from 'react'
import type { ColorValue } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '../Icon/Icon'

type Props = { isSelected: boolean; selectedColor?: ColorValue; disabledColor?: ColorValue }

export const CheckIcon = memo(function CheckIcon({
  isSelected,
  selectedColor,
  disabledColor,
}: Props) {
  const { colors } = useAppTheme()
  const color = isSelected ? (selectedColor ?? colors.Primary) : (disabledColor ?? colors.Gray05)
  return <Icon name="check" size={24} color={color} />
})
