import type { ImageProps } from 'expo-image'

/** Where a picture is fetched from; one that is part of the app has no address. */
export const addressOf = (source: ImageProps['source']) =>
  typeof source === 'string' ? source : (source as { uri?: string } | undefined)?.uri
