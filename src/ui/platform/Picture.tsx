import { Image, type ImageProps } from 'expo-image'

/** A picture that is kept once loaded. Only an `alt` text makes it speak to a screen reader. */
export const Picture = ({ alt = '', ...props }: ImageProps) => (
  // The browser's side of the library overlooks `alt`.
  <Image {...props} accessibilityLabel={alt} />
)
