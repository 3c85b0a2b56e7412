import type { ImageLoadEventData, ImageProps } from 'expo-image'
import type { CSSProperties } from 'react'
import { View } from 'react-native'
import type { Picture as Native } from './Picture'

const addressOf = (source: ImageProps['source']) =>
  typeof source === 'string' ? source : (source as { uri?: string } | undefined)?.uri

/** The library's own browser side draws every picture several times, which long lists can't bear. */
export const Picture: typeof Native = ({
  source,
  contentFit = 'cover',
  alt = '',
  onLoad,
  onError,
  style,
}) => {
  const address = addressOf(source)
  return (
    <View style={style}>
      {address ? (
        <img
          // Another picture never stands in for one that is still to be loaded.
          key={address}
          src={address}
          alt={alt}
          loading="lazy"
          decoding="async"
          draggable={false}
          style={{ ...fill, objectFit: contentFit }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad?.({
              source: { url: address, width, height },
              cacheType: 'none',
            } as ImageLoadEventData)
          }
          onError={({ currentTarget }) => {
            // A phone leaves the place empty, where a browser draws a torn picture.
            currentTarget.style.visibility = 'hidden'
            onError?.({ error: `Failed to load ${address}` })
          }}
        />
      ) : null}
    </View>
  )
}

const fill: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  borderRadius: 'inherit',
}
