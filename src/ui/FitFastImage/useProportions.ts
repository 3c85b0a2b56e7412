import type { ImageLoadEventData } from 'expo-image'
import { useState } from 'react'

type Loaded = { url: string; heightPerWidth: number }

/** The proportions of a picture: 0 until it has loaded, and again when another one in its place fails. */
export function useProportions() {
  const [loaded, setLoaded] = useState<Loaded>()
  return {
    heightPerWidth: loaded?.heightPerWidth ?? 0,
    // A picture loads again at its new size, a rounding apart: its first proportions stand.
    onLoad: ({ source: { url, width, height } }: ImageLoadEventData) =>
      setLoaded(known =>
        known?.url === url ? known : { url, heightPerWidth: width ? height / width : 0 },
      ),
    onError: () => setLoaded(undefined),
  }
}

/** The place of a picture so wide. Until it has loaded it takes no room, but Android loads none without a size. */
export const fittedStyle = (width: number, heightPerWidth: number) =>
  heightPerWidth > 0
    ? { width, height: width * heightPerWidth }
    : ({ position: 'absolute', width, height: width, opacity: 0, pointerEvents: 'none' } as const)
