import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { spinner, SPINNER_LAYER } from '../Loading/spinner'
import { WARNING_LAYER, warningSign } from '../WarningInfo/warningSign'
import { LottieAnimation } from './LottieAnimation'

const SIZE = { width: 60, height: 60 }

export function Gallery() {
  const { colors } = useAppTheme()
  const sign = [{ keypath: WARNING_LAYER, color: colors.Gray02 }]
  return (
    <>
      <Look name="again and again, a layer in another colour">
        <LottieAnimation
          source={spinner}
          style={SIZE}
          colorFilters={[{ keypath: SPINNER_LAYER, color: colors.Blue }]}
        />
      </Look>
      <Look name="once">
        <LottieAnimation source={warningSign} style={SIZE} colorFilters={sign} loop={false} />
      </Look>
      <Look name="not started: its first frame is empty">
        <LottieAnimation source={warningSign} style={SIZE} colorFilters={sign} autoPlay={false} />
      </Look>
    </>
  )
}
