import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'

const LEFT = { x: 0, y: 0.5 }
const RIGHT = { x: 1, y: 0.5 }

/** Colours that pass into each other from the left to the right. */
export const HorizontalGradient = (props: Omit<LinearGradientProps, 'start' | 'end'>) => (
  <LinearGradient {...props} start={LEFT} end={RIGHT} />
)
