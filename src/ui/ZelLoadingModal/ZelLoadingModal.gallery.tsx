import { LoadingModal } from '@/core/feedback/LoadingModal'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'

function wait() {
  LoadingModal.show({})
  LoadingModal.show({})
  setTimeout(LoadingModal.hide, 2000)
}

export const Gallery = () => (
  <Look name="waits two seconds">
    <ZelButton type="border" text="Wait" onPress={wait} />
  </Look>
)
