import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Icon, type FilledIconName } from '../Icon/Icon'

type Mark = { disc: string; color?: string; icon?: FilledIconName; path?: string }

const GOOGLE: readonly (readonly [color: string, path: string])[] = [
  [
    '#EA4335',
    'M24 9.5c3.54 0 6.71 1.22 9.21 3.6l6.85-6.85C35.9 2.38 30.47 0 24 0 14.62 0 6.51 5.38 2.56 13.22l7.98 6.19C12.43 13.72 17.74 9.5 24 9.5z',
  ],
  [
    '#4285F4',
    'M46.98 24.55c0-1.57-.15-3.09-.38-4.55H24v9.02h12.94c-.58 2.96-2.26 5.48-4.78 7.18l7.73 6c4.51-4.18 7.09-10.36 7.09-17.65z',
  ],
  [
    '#FBBC05',
    'M10.53 28.59c-.48-1.45-.76-2.99-.76-4.59s.27-3.14.76-4.59l-7.98-6.19C.92 16.46 0 20.12 0 24c0 3.88.92 7.54 2.56 10.78l7.97-6.19z',
  ],
  [
    '#34A853',
    'M24 48c6.48 0 11.93-2.13 15.89-5.81l-7.73-6c-2.15 1.45-4.92 2.3-8.16 2.3-6.26 0-11.57-4.22-13.47-9.91l-7.98 6.19C6.51 42.62 14.62 48 24 48z',
  ],
]

const marks: Readonly<Partial<Record<string, Mark>>> = {
  facebook: {
    disc: '#1877F2',
    path: 'M29.6 26.3l1-6.5h-6.2v-4.2c0-1.8.9-3.5 3.7-3.5h2.8V6.6s-2.6-.4-5-.4c-5.1 0-8.4 3.1-8.4 8.7v4.9h-5.7v6.5h5.7V42h6.9V26.3h5.2z',
  },
  apple: { disc: '#000000', icon: 'apple-logo' },
  kakaotalk: { disc: '#FEE500', color: '#191919', icon: 'chat-circle' },
  email: { disc: '#0AAF82', icon: 'envelope' },
  coinbase: {
    disc: '#0052FF',
    path: 'M24 34a10 10 0 1 1 9.8-12h7.1a17 17 0 1 0 0 4h-7.1A10 10 0 0 1 24 34z',
  },
  binance: {
    disc: '#F0B90B',
    path: 'm17.5 21.5 6.5-6.5 6.5 6.5 3.8-3.8L24 7.5 13.7 17.7zM7.5 24l3.8-3.8 3.8 3.8-3.8 3.8zm10 2.5L24 33l6.5-6.5 3.8 3.8L24 40.5 13.7 30.3zM32.9 24l3.8-3.8 3.8 3.8-3.8 3.8zM27.8 24 24 20.2 20.2 24l3.8 3.8z',
  },
}

/** The mark of what an account signs in with; nothing for a network without one. */
export function NetworkLogo({ network = '', size = 20 }: { network?: string; size?: number }) {
  if (network === 'gmail' || network === 'google') {
    return (
      <Svg width={size} height={size} viewBox="-4 -4 56 56" aria-hidden>
        {GOOGLE.map(([color, path]) => (
          <Path key={color} d={path} fill={color} />
        ))}
      </Svg>
    )
  }
  const mark = marks[network]
  if (!mark) return null
  const { disc, color = '#FFFFFF', icon, path } = mark
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: disc,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {icon && <Icon name={icon} filled size={size * 0.65} color={color} />}
      {path && (
        <Svg width={size} height={size} viewBox="0 0 48 48" aria-hidden>
          <Path d={path} fill={color} />
        </Svg>
      )}
    </View>
  )
}
