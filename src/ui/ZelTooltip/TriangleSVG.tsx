import Svg, { G, Path, Polyline } from 'react-native-svg'

export const TRIANGLE = { width: 10, height: 7 }

type Props = { fillColor?: string; borderColor?: string; pointsDown?: boolean }

/** The pointer of a bubble. It points up unless told, and has no border where it stands on the bubble. */
export const TriangleSVG = ({
  fillColor = '#263238',
  borderColor = '#00000000',
  pointsDown = false,
}: Props) => (
  <Svg {...TRIANGLE} viewBox="0 0 10 7" aria-hidden>
    <G transform={pointsDown ? 'rotate(180 5 3.5)' : undefined}>
      <Path d="M0.5,7 L5,0 L9.5,7 Z" fill={fillColor} />
      <Polyline
        points="0.5,6.5 5,0.8 9.5,6.5"
        fill="none"
        stroke={borderColor}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  </Svg>
)
