import { Image } from 'expo-image'
import { Dimensions } from 'react-native'
import { fittedStyle, useProportions } from '../FitFastImage/useProportions'
import { TappablePicture } from '../ZelImageViewer/TappablePicture'

type Props = {
  uri: string
  width?: number
  /** Called when the picture opens over the full screen. */
  log?: () => void
}

const WIDTH_AT_START = Dimensions.get('window').width

/** A picture of a given width and its own proportions, which opens over the full screen when pressed. */
export function FitImageModal({ uri, width = WIDTH_AT_START, log }: Props) {
  const { heightPerWidth, ...events } = useProportions()
  return (
    <TappablePicture uri={uri} style={{ width }} disabled={heightPerWidth === 0} onOpen={log}>
      <Image
        {...events}
        source={uri}
        contentFit="contain"
        style={fittedStyle(width, heightPerWidth)}
        alt=""
      />
    </TappablePicture>
  )
}
