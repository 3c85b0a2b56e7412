import type { ImageSource } from 'expo-image'
import { lazy, Suspense, useState } from 'react'
import { StyleSheet, View, type ModalProps } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '../Icon/Icon'
import { FullWindow } from '../platform/FullWindow'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'

// Few people enlarge a picture, so what zooms it loads with the first one.
const Pictures = lazy(() => import('./Pictures').then(module => ({ default: module.Pictures })))

type Props = {
  images: readonly ImageSource[]
  visible: boolean
  animationType?: ModalProps['animationType']
  /** The caller owns `visible` and hides the viewer here. */
  onRequestClose: () => void
}

/** Pictures over the full screen, one at a time. */
export const ZelImageViewer = ({ images, visible, animationType, onRequestClose }: Props) => (
  <FullWindow
    visible={visible}
    animationType={animationType}
    onBack={onRequestClose}
    aria-label={getMessage('Spoken.pictureViewer')}
  >
    <Viewer images={images} onClose={onRequestClose} />
  </FullWindow>
)

function Viewer({ images, onClose }: { images: readonly ImageSource[]; onClose: () => void }) {
  const { colors } = useAppTheme()
  const insets = useSafeAreaInsets()
  const [index, setIndex] = useState(0)
  return (
    <GestureHandlerRootView style={styles.viewer}>
      <Suspense>
        <Pictures images={images} index={index} onIndexChange={setIndex} />
      </Suspense>
      <Pressable
        aria-label={getMessage('Spoken.close')}
        onPress={onClose}
        hitSlop={16}
        style={[styles.close, styles.onPicture]}
      >
        <Icon name="x" color={colors.White} />
      </Pressable>
      {images.length > 1 && (
        <View style={[styles.footer, { bottom: insets.bottom }]}>
          <Text
            aria-live="polite"
            font="bodyMedium2"
            color="White"
            style={[styles.count, styles.onPicture]}
          >
            {index + 1} / {images.length}
          </Text>
        </View>
      )}
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: '#000000' },
  // White must be seen on a white picture too.
  onPicture: { backgroundColor: '#00000099', borderRadius: rounded.radius_full },
  close: { position: 'absolute', left: 15, top: 60 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  count: { paddingVertical: 4, paddingHorizontal: 12, overflow: 'hidden' },
})
