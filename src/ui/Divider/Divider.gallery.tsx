/*
 * Shows the line plain, and with a style that overrides its height and margins.
 */
import { Look } from '../gallery/Look'
import { Divider } from './Divider'

export const Gallery = () => (
  <>
    <Look name="plain">
      <Divider />
    </Look>
    <Look name="own style">
      <Divider style={{ marginHorizontal: 60, height: 4 }} />
    </Look>
  </>
)
