import type { ImageLoadEventData } from 'expo-image'
import { useState } from 'react'

type Loaded = { url: string; heightPerWidth: number }

const FAILED: Loaded = { url: '', heightPerWidth: 0 }

/** Of the pictures that have been seen, in whatever size. */
const seen = new Map<string, number>()

/**
 * The proportions of a picture: 0 until it has loaded, and again when another one in its place fails. With its
 * `address`, whatever size is asked for, it has its place from the beginning where it has been seen before.
 */
export function useProportions(address = '') {
  const [loaded, setLoaded] = useState<Loaded>()
  return {
    heightPerWidth: loaded?.heightPerWidth ?? seen.get(address) ?? 0,
    isAwaited: !loaded,
    // A picture loads again at its new size, a rounding apart: its first proportions stand.
    onLoad({ source: { url, width, height } }: ImageLoadEventData) {
      const heightPerWidth = width ? height / width : 0
      if (address) seen.set(address, heightPerWidth)
      setLoaded(known => (known?.url === url ? known : { url, heightPerWidth }))
    },
    onError: () => setLoaded(FAILED),
  }
}

/** The place of a picture so wide. Until it has loaded it takes no room, but Android loads none without a size. */
export const fittedStyle = (width: number, heightPerWidth: number) =>
  heightPerWidth > 0
    ? { width, height: width * heightPerWidth }
    : ({ position: 'absolute', width, height: width, opacity: 0, pointerEvents: 'none' } as const)
