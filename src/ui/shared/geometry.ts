import { Easing, useSharedValue, withSpring, type SharedValue } from 'react-native-reanimated'

// Places and sizes that the render thread follows.

export type Layout = { width: number; height: number }
export type Coordinate = { x: number; y: number }
export type Area = Coordinate & Layout

export const useLayout = (width = 0, height = 0) => useSharedValue<Layout>({ width, height })
export const useCoordinate = (x = 0, y = 0) => useSharedValue<Coordinate>({ x, y })

export function setLayout(cell: SharedValue<Layout>, { width = 0, height = 0 }: Partial<Layout>) {
  'worklet'
  cell.set({ width, height })
}

export function setCoordinate(
  cell: SharedValue<Coordinate>,
  { x = 0, y = 0 }: Partial<Coordinate>,
) {
  'worklet'
  cell.set({ x, y })
}

/** A place whose numbers move one by one. */
type Vector = Record<'x' | 'y', SharedValue<number>>
type VectorLayout = Record<'x' | 'y' | 'width' | 'height', SharedValue<number>>

const useVector = (x = 0, y = 0): Vector => ({ x: useSharedValue(x), y: useSharedValue(y) })

export const useVectorLayout = (x = 0, y = 0, width = 0, height = 0): VectorLayout => ({
  ...useVector(x, y),
  width: useSharedValue(width),
  height: useSharedValue(height),
})

export const springConfig = { stiffness: 800, damping: 100, mass: 10, overshootClamping: true }
export const timingConfig = { duration: 800, easing: Easing.out(Easing.cubic) }

/** The way to a value: a spring, or a jump. */
export function withAnimation(value: number, isAnimated = true) {
  'worklet'
  return isAnimated ? withSpring(value, springConfig) : value
}
