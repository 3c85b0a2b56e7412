import { View } from 'react-native'
import type { TouchArea as native } from './TouchArea'

/** Catches the touches around a pressable, which reach it as if they were its own. */
export const TouchArea: typeof native = ({ by }) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof by === 'number' ? { top: by, right: by, bottom: by, left: by } : by
  return (
    <View
      style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }}
    />
  )
}
