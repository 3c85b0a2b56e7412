/*
 * Shows a picture that opens over the full screen, at a given width and at the default one. The
 * failing picture keeps proportions of 0, which also disables its press, so it never logs an
 * opening.
 */
import { IMAGE_URI_END_POINT } from '@/core/config/constants'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { FitImageModal } from './FitImageModal'

const picture = (name: string) => `${IMAGE_URI_END_POINT}${name}.svg`

export const Gallery = () => (
  <>
    <Look name="200 wide, opens when pressed">
      <FitImageModal uri={picture('guides/binance-1')} width={200} log={logged('log')} />
    </Look>
    <Look name="a picture that fails takes no room">
      <FitImageModal uri={picture('guides/no/such')} width={200} log={logged('log')} />
    </Look>
    <Look name="as wide as the window at the start">
      <FitImageModal uri={picture('avatars/mina')} />
    </Look>
  </>
)
