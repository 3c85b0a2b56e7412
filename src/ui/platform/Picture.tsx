import { Image, type ImageProps } from 'expo-image'
import { addressOf } from './pictureAddress'
import { usePictureFailure } from './pictureFailures'

/** A picture that is kept once loaded. Only an `alt` text makes it speak to a screen reader. */
export function Picture({ source, alt = '', onError, ...props }: ImageProps) {
  const [hasFailed, fail] = usePictureFailure(addressOf(source))
  return (
    <Image
      {...props}
      // Taken away and given again, it is asked for again.
      source={hasFailed ? undefined : source}
      // A row that a list uses again would show its last picture until the new one has loaded.
      recyclingKey={typeof source === 'string' ? source : undefined}
      accessibilityLabel={alt}
      onError={event => {
        fail()
        onError?.(event)
      }}
    />
  )
}
