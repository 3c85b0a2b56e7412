import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getImageUrl } from '@/core/images/addresses'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import type { UploadingImage } from '@/ui/ImageUploader/ImageUploader'
import { Loading } from '@/ui/Loading/Loading'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { SidewaysScroll } from '@/ui/shared/SidewaysScroll'

type Props = {
  images: UploadingImage[]
  /** Without it the pictures stay as they are. */
  removeImage?: (image: UploadingImage) => void
}

const TILE = { width: 130, maxWidth: 260, height: 200 }

/** A tile is as wide as its picture, unless that is very narrow or wide. */
const widthFor = (picture: { width: number; height: number }) =>
  Math.min(TILE.maxWidth, Math.max(TILE.width, (TILE.height * picture.width) / picture.height))

/** The pictures of a post that is being written. */
export const PostEditorImagesContainer = ({ images, removeImage }: Props) =>
  images.length > 0 && (
    <SidewaysScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.strip}>
      {images.map(image => (
        <PostEditorImageItem key={image.fileUri} image={image} removeImage={removeImage} />
      ))}
    </SidewaysScroll>
  )

function PostEditorImageItem({
  image,
  removeImage,
}: Omit<Props, 'images'> & { image: UploadingImage }) {
  const { colors } = useAppTheme()
  const [isLoading, setIsLoading] = useState(false)
  const [width, setWidth] = useState(TILE.width)
  const isUploading = image.state === 'uploading'
  return (
    <View
      style={[styles.tile, { width, backgroundColor: colors.Gray08, borderColor: colors.Gray07 }]}
    >
      {!isUploading && (
        <Picture
          source={getImageUrl(image.imageUri)}
          contentFit="cover"
          onLoadStart={() => setIsLoading(true)}
          onLoad={({ source }) => {
            setIsLoading(false)
            setWidth(widthFor(source))
          }}
          onError={() => setIsLoading(false)}
          style={StyleSheet.absoluteFill}
        />
      )}
      {(isUploading || isLoading) && (
        <View style={styles.waiting}>
          <Loading isLoading size={40} />
        </View>
      )}
      {!isUploading && removeImage && (
        <Pressable
          aria-label={getMessage('Spoken.delete', {
            name: getMessage('Timeline.PostEditor.content.image'),
          })}
          activeOpacity={0.5}
          onPress={() => removeImage(image)}
          style={styles.remove}
        >
          <View style={[styles.patch, { backgroundColor: colors.Background }]}>
            <Icon name="x" size={12} />
          </View>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { gap: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
  tile: {
    height: TILE.height,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: rounded.radius_10,
    overflow: 'hidden',
  },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  remove: { position: 'absolute', top: 0, right: 0, padding: spacing.spacing_10 },
  patch: { padding: spacing.spacing_05, borderRadius: rounded.radius_05 },
})
