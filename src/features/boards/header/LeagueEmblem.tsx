import Svg, { Circle, Path } from 'react-native-svg'
import { filledPaths } from '@/ui/Icon/paths'

const GLYPHS = {
  bitmex: 'M58 58h44l28 38 28-38h44l-50 68 54 72h-44l-32-44-32 44H54l54-72z',
  bithumb: 'M60 138h32v62H60zM112 98h32v102h-32zM164 56h32v144h-32z',
  bybit: 'M146 44 66 144h46l-14 70 84-104h-48z',
  blofin: 'M48 192c50 0 70-38 74-132 40 26 74 74 86 132z',
}

/** The exchanges whose leagues have an emblem and colours of their own. */
export type EmblemName = keyof typeof GLYPHS | 'default'

const SIZE = 190

/** Lies large and pale behind the title of a board. */
export const LeagueEmblem = ({ name }: { name: EmblemName }) => (
  <Svg width={SIZE} height={SIZE} viewBox="-64 -64 384 384" aria-hidden>
    <Circle cx={128} cy={128} r={192} fill="#FFFFFF14" />
    <Circle cx={128} cy={128} r={140} fill="#FFFFFF14" />
    <Path d={name === 'default' ? filledPaths.trophy : GLYPHS[name]} fill="#FFFFFF33" />
  </Svg>
)
