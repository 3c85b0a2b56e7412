import { Circle, G, Path } from 'react-native-svg'

type Props = { x: number; y: number; size: number; color: string; ground?: string }

/** Somebody in a drawing, with or without a disc behind. */
export const Person = ({ x, y, size, color, ground = 'none' }: Props) => (
  <G x={x} y={y} scale={size}>
    <Circle r={10} fill={ground} />
    <Circle cy={-2.6} r={3} fill={color} />
    <Path d="M-5.5 5.6a5.5 4.6 0 0 1 11 0z" fill={color} />
  </G>
)
