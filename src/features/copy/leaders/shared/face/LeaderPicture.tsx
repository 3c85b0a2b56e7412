import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import { EditablePicture } from '@/ui/EditablePicture/EditablePicture'
import { ImageUploader, type ImageUploaderHandle } from '@/ui/ImageUploader/ImageUploader'

type Props = {
  id?: string
  uri?: string
  /** From the choice of a picture until it is in its place. */
  isUploading: boolean
  setIsUploading: (isUploading: boolean) => void
  onChange: (uri: string) => void
}

/** The leader's picture. A new one counts once it is uploaded. */
export function LeaderPicture({ id, uri, isUploading, setIsUploading, onChange }: Props) {
  const uploader = useRef<ImageUploaderHandle>(null)
  const choose = async () => {
    if (isUploading) return
    setIsUploading(true)
    await uploader.current?.onUploadPicture()
    setIsUploading(false)
  }
  return (
    <View style={styles.place}>
      <EditablePicture id={id} uri={uri} isUploading={isUploading} onPress={() => void choose()} />
      <ImageUploader
        ref={uploader}
        onStateChange={({ state, imageUri }) => {
          if (state === 'done') onChange(imageUri)
        }}
        onError={text => apiErrorAlert({}, text)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ place: { alignItems: 'center' } })
