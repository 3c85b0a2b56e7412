import { Circle, G, Path } from 'react-native-svg'
import { lightColors as colors } from '@/core/theme/colors'

const SHOULDERS = 'M10.5 52.8C12 43.5 20 39 30 39s18 4.5 19.5 13.8A30 30 0 0 1 10.5 52.8Z'
const NECK = 'M26 31h8v9a4 4 0 0 1-8 0Z'
const FRINGE = 'M19 26C16.5 9.5 43.5 9.5 41 26 39.5 20.5 35 19 31 18.5 26 18.5 20.5 20.5 19 26Z'
const CAP = 'M18.5 24a11.5 12 0 0 1 23 0h3.5a1.5 1.5 0 0 1 0 3H20a1.5 1.5 0 0 1-1.5-1.5Z'

const LOOKS = {
  short: { hair: '#33363B', skin: '#F0C6A4', tint: 'Blue_Tint01', clothes: 'Blue' },
  long: { hair: '#6A4632', skin: '#F4D0B2', tint: 'Brown_Tint01', clothes: 'Brown' },
  bun: { hair: '#2B2C33', skin: '#C98F69', tint: 'Indigo_Tint01', clothes: 'Indigo' },
  cap: { hair: '#088C68', skin: '#E3AF88', tint: 'Primary_Tint03', clothes: 'Gray02' },
  beard: { hair: '#8C5A38', skin: '#F0C6A4', tint: 'Red_Tint01', clothes: 'Gray03' },
} as const

export type FaceLook = keyof typeof LOOKS

type Props = {
  /** The middle of the round picture. */
  x: number
  y: number
  size: number
  look: FaceLook
}

/** A made-up trader, the same in both themes like every picture of a user. */
export function GuideFace({ x, y, size, look }: Props) {
  const { hair, skin, tint, clothes } = LOOKS[look]
  return (
    <G transform={`translate(${x - size / 2} ${y - size / 2}) scale(${size / 60})`}>
      <Circle cx={30} cy={30} r={30} fill={colors[tint]} />
      {look === 'long' && <Path d="M17.5 27C16 8.5 44 8.5 42.5 27L44 42H16Z" fill={hair} />}
      {look === 'bun' && <Circle cx={30} cy={10.5} r={5} fill={hair} />}
      <Path d={SHOULDERS} fill={colors[clothes]} />
      <Path d={NECK} fill={skin} />
      <Circle cx={30} cy={25} r={10.5} fill={skin} />
      {look === 'beard' && <Path d="M19.5 25c0 15 21 15 21 0-3 5.5-18 5.5-21 0Z" fill={hair} />}
      <Path d={look === 'cap' ? CAP : FRINGE} fill={hair} />
    </G>
  )
}
