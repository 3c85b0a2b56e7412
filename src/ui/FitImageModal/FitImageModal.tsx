import { useWindowDimensions } from 'react-native'
import { APP_DEVICE_WIDTH } from '@/core/config/constants'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { fittedStyle, useProportions } from '../FitFastImage/useProportions'
import { Picture } from '../platform/Picture'
import { TappablePicture } from '../ZelImageViewer/TappablePicture'

type Props = {
  uri: string
  /** The address of the picture in any size: where it has been seen before, its place is kept until it comes. */
  address?: string
  width?: number
  /** Called when the picture opens over the full screen. */
  log?: () => void
}

/** Nobody gets past a picture that is higher: it is fitted inside, and whole when pressed. */
const MOST_WINDOWS = 3

/** A picture of a given width and its own proportions, which opens over the full screen when pressed. */
export function FitImageModal({ uri, address, width = APP_DEVICE_WIDTH, log }: Props) {
  const { colors } = useAppTheme()
  const { heightPerWidth, isAwaited, ...events } = useProportions(address)
  const most = (MOST_WINDOWS * useWindowDimensions().height) / width
  return (
    <TappablePicture uri={uri} style={{ width }} disabled={heightPerWidth === 0} onOpen={log}>
      <Picture
        {...events}
        source={uri}
        contentFit="contain"
        style={[
          fittedStyle(width, Math.min(heightPerWidth, most)),
          isAwaited && { backgroundColor: colors.Gray08 },
        ]}
      />
    </TappablePicture>
  )
}
