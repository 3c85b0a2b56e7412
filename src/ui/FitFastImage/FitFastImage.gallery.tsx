/*
 * Shows pictures fitted to the page's width less extraSpace, one with a style of its own. The last
 * address is meant to fail: its proportions stay 0, so it is laid out invisibly, outside the flow.
 */
import { IMAGE_URI_END_POINT } from '@/core/config/constants'
import { Look } from '../gallery/Look'
import { FitFastImage } from './FitFastImage'

const picture = (name: string) => `${IMAGE_URI_END_POINT}${name}.svg`

export const Gallery = () => (
  <>
    <Look name="extraSpace 40">
      <FitFastImage source={picture('guides/binance-1')} extraSpace={40} />
    </Look>
    <Look name="extraSpace 200, with a style">
      <FitFastImage
        source={picture('avatars/mina')}
        extraSpace={200}
        style={{ borderRadius: 20 }}
      />
    </Look>
    <Look name="a picture that fails takes no room">
      <FitFastImage source={picture('guides/no/such')} extraSpace={40} />
    </Look>
  </>
)
