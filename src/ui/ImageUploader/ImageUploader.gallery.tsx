import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { Text } from '../Text/Text'
import { ImageUploader } from './ImageUploader'

const callbacks = {
  onStateChange: logged('onStateChange'),
  onError: logged('onError'),
  imagePickerOpenLog: logged('imagePickerOpenLog'),
}

export const Gallery = () => (
  <>
    <Look name="adds a picture">
      <ImageUploader {...callbacks}>
        <Icon name="image" />
        <Text>Image</Text>
      </ImageUploader>
    </Look>
    <Look name="no room for another one">
      <ImageUploader {...callbacks} isDisabledUploadImages>
        <Icon name="image" />
        <Text>Image</Text>
      </ImageUploader>
    </Look>
  </>
)
