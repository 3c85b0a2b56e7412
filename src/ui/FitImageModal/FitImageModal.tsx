import { APP_DEVICE_WIDTH } from '@/core/config/constants'
import { fittedStyle, useProportions } from '../FitFastImage/useProportions'
import { Picture } from '../platform/Picture'
import { TappablePicture } from '../ZelImageViewer/TappablePicture'

type Props = {
  uri: string
  width?: number
  /** Called when the picture opens over the full screen. */
  log?: () => void
}

/** A picture of a given width and its own proportions, which opens over the full screen when pressed. */
export function FitImageModal({ uri, width = APP_DEVICE_WIDTH, log }: Props) {
  const { heightPerWidth, ...events } = useProportions()
  return (
    <TappablePicture uri={uri} style={{ width }} disabled={heightPerWidth === 0} onOpen={log}>
      <Picture
        {...events}
        source={uri}
        contentFit="contain"
        style={fittedStyle(width, heightPerWidth)}
      />
    </TappablePicture>
  )
}
