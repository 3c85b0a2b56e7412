import { Image, type ImageProps } from 'expo-image'
import { use, useEffect, useState } from 'react'
import { Image as PlainImage, type ImageResizeMode } from 'react-native'
import { CaptureContext } from './CaptureArea'
import { addressOf } from './pictureAddress'
import { usePictureFailure } from './pictureFailures'

/** A picture that is kept once loaded. Only an `alt` text makes it speak to a screen reader. */
export function Picture(props: ImageProps) {
  return use(CaptureContext) ? <CapturedPicture {...props} /> : <KeptPicture {...props} />
}

function KeptPicture({ source, alt = '', onError, ...props }: ImageProps) {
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

const RESIZE_MODES: Record<NonNullable<ImageProps['contentFit']>, ImageResizeMode> = {
  cover: 'cover',
  contain: 'contain',
  fill: 'stretch',
  none: 'center',
  'scale-down': 'center',
}

/** The other keeps pictures where only the screen reads them: Android then fails to capture all around. */
function CapturedPicture({
  source,
  alt = '',
  contentFit = 'cover',
  tintColor,
  style,
  onLoad,
  onError,
}: ImageProps) {
  const address = addressOf(source)
  const [hasFailed, fail] = usePictureFailure(address)
  const awaited = use(CaptureContext)
  const [self] = useState({})
  const isAwaited = Boolean(address) && !hasFailed
  useEffect(() => {
    if (!isAwaited) return
    awaited?.add(self)
    return () => void awaited?.delete(self)
  }, [address, isAwaited, awaited, self])
  const shown = typeof source === 'number' ? source : { uri: hasFailed ? undefined : address }
  return (
    <PlainImage
      source={shown}
      resizeMode={RESIZE_MODES[contentFit]}
      tintColor={tintColor ?? undefined}
      style={style}
      accessibilityLabel={alt}
      onLoad={({ nativeEvent: { source: loaded } }) => {
        awaited?.delete(self)
        onLoad?.({
          cacheType: 'none',
          source: {
            url: address ?? '',
            width: loaded.width,
            height: loaded.height,
            mediaType: null,
          },
        })
      }}
      onError={({ nativeEvent }) => {
        fail()
        onError?.({ error: String(nativeEvent.error) })
      }}
    />
  )
}
