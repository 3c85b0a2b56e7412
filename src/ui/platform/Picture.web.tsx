import type { ImageLoadEventData } from 'expo-image'
import type { CSSProperties } from 'react'
import { View } from 'react-native'
import type { Picture as Native } from './Picture'
import { addressOf } from './pictureAddress'
import { usePictureFailure } from './pictureFailures'

/** The library's own browser side draws every picture several times, which long lists can't bear. */
export const Picture: typeof Native = ({
  source,
  contentFit = 'cover',
  tintColor,
  alt = '',
  onLoad,
  onError,
  style,
}) => {
  const address = addressOf(source)
  const [hasFailed, fail] = usePictureFailure(address)
  if (address && tintColor) {
    return (
      <View style={style}>
        <div role="presentation" style={{ ...fill, ...stencil(address, tintColor, contentFit) }} />
      </View>
    )
  }
  return (
    <View style={style}>
      {/* A phone leaves the place of a failed picture empty, where a browser draws a torn one. */}
      {address && !hasFailed ? (
        <img
          // Another picture never stands in for one that is still to be loaded.
          key={address}
          src={address}
          alt={alt}
          decoding="async"
          draggable={false}
          style={{ ...fill, objectFit: contentFit }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad?.({
              source: { url: address, width, height },
              cacheType: 'none',
            } as ImageLoadEventData)
          }
          onError={() => {
            fail()
            onError?.({ error: `Failed to load ${address}` })
          }}
        />
      ) : null}
    </View>
  )
}

/** One colour, where the picture has any. */
const stencil = (address: string, color: unknown, contentFit: string): CSSProperties => ({
  backgroundColor: String(color),
  mask: `url(${JSON.stringify(address)}) center / ${contentFit} no-repeat`,
})

const fill: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  borderRadius: 'inherit',
}
