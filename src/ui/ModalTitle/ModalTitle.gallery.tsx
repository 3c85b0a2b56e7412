import { Look } from '../gallery/Look'
import { ModalTitle } from './ModalTitle'

export const Gallery = () => (
  <Look name="title">
    <ModalTitle title="Display currency" />
  </Look>
)
