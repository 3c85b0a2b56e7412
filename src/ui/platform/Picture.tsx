import { Image, type ImageProps } from 'expo-image'

/** A picture that is kept once loaded. Only an `alt` text makes it speak to a screen reader. */
export const Picture = ({ source, alt = '', ...props }: ImageProps) => (
  <Image
    {...props}
    source={source}
    // A row that a list uses again would show its last picture until the new one has loaded.
    recyclingKey={typeof source === 'string' ? source : undefined}
    accessibilityLabel={alt}
  />
)
