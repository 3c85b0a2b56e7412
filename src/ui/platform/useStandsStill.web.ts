/** A browser doesn't tell whether a screen reader is on. */
export { useReducedMotion as useStandsStill } from 'react-native-reanimated'
