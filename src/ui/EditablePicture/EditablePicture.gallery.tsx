/*
 * Shows the camera badge and the loading sign that replaces it; the empty handlers keep both looks
 * pressable.
 */
import { Look } from '../gallery/Look'
import { EditablePicture } from './EditablePicture'

export const Gallery = () => (
  <>
    <Look name="without a picture">
      <EditablePicture onPress={() => {}} />
    </Look>
    <Look name="while another one is uploaded">
      <EditablePicture isUploading onPress={() => {}} />
    </Look>
  </>
)
