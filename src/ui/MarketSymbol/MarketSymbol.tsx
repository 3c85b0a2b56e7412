import type { ImageStyle, StyleProp } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { getSymbolUrl } from '@/core/images/addresses'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Picture } from '../platform/Picture'
import { usePictureFailure } from '../platform/pictureFailures'
import { sizeOf } from './sizeOf'

type Props = {
  uri?: string
  style?: StyleProp<ImageStyle>
  /** The drawing in place of a missing logo is that of a portfolio token. */
  portfolioToken?: boolean
}

const DEFAULT_STYLE = [{ width: 24, height: 24, borderRadius: 1000 }]
const LONGEST_UNUSABLE_ADDRESS = 30

/** A coin's logo, or a drawing where it has none that loads. */
export function MarketSymbol({ uri = '', style = DEFAULT_STYLE, portfolioToken = false }: Props) {
  const [hasFailed, fail] = usePictureFailure(uri)
  if (uri.length <= LONGEST_UNUSABLE_ADDRESS || hasFailed)
    return <Placeholder style={style} drawing={portfolioToken ? PORTFOLIO_TOKEN : TOKEN} />
  return <Picture source={getSymbolUrl(uri)} style={style} onError={fail} />
}

function Placeholder({ style, drawing }: { style: StyleProp<ImageStyle>; drawing: string }) {
  const { Gray03 } = useAppTheme().colors
  return (
    <Svg {...sizeOf(style)} viewBox="0 0 24 24" style={style} aria-hidden>
      <Path d={drawing} fill={Gray03} fillRule="evenodd" />
    </Svg>
  )
}

const DISC = 'M12 0a12 12 0 1 0 0 24a12 12 0 0 0 0-24Z'
// A coin with a rhombus in its middle, and one with a pie.
const TOKEN = `${DISC}M12 5.5l4.6 6.5-4.6 6.5-4.6-6.5Z`
const PORTFOLIO_TOKEN = `${DISC}M11 6.6v6.4h6.4A6.4 6.4 0 1 1 11 6.6ZM13 4.9a6.2 6.2 0 0 1 6.1 6.1h-6.1Z`
