import { View } from 'react-native'

/** Catches the touches around a pressable, which reach it as if they were its own. */
export const TouchArea = ({ by }: { by: number }) => (
  <View style={{ position: 'absolute', top: -by, right: -by, bottom: -by, left: -by }} />
)
