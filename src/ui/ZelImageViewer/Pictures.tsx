import type { ImageSource } from 'expo-image'
import { useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { fitContainer, Gallery, type GalleryRefType } from 'react-native-zoom-toolkit'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useProportions } from '../FitFastImage/useProportions'
import { Icon } from '../Icon/Icon'
import { Loading } from '../Loading/Loading'
import { Picture } from '../platform/Picture'
import { useArrowSteps } from './useArrowSteps'

type Props = {
  images: readonly ImageSource[]
  index: number
  onIndexChange: (index: number) => void
}

/** Pictures side by side, to swipe through and to zoom into. */
export function Pictures({ images, index, onIndexChange }: Props) {
  const gallery = useRef<GalleryRefType>(null)
  useArrowSteps(step => gallery.current?.setIndex(index + step))

  return (
    <Gallery
      ref={gallery}
      data={[...images]}
      renderItem={source => <Page source={source} />}
      windowSize={3}
      maxScale={3}
      onIndexChange={onIndexChange}
    />
  )
}

function Page({ source }: { source: ImageSource }) {
  const { White } = useAppTheme().colors
  const window = useWindowDimensions()
  const { heightPerWidth, onLoad, onError } = useProportions()
  const [hasFailed, setHasFailed] = useState(false)
  return (
    <View>
      <Picture
        source={source}
        contentFit="contain"
        style={
          heightPerWidth
            ? fitContainer(1 / heightPerWidth, window)
            : { width: window.width, height: window.height }
        }
        onLoad={onLoad}
        onError={() => {
          onError()
          setHasFailed(true)
        }}
      />
      {heightPerWidth === 0 && (
        <View style={styles.centre}>
          {hasFailed ? (
            <Icon name="image-broken" size={40} color={White} />
          ) : (
            <Loading isLoading color={White} />
          )}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
