import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import { getImageUrlSized } from '@/core/images/addresses'
import { rounded } from '@/core/theme/theme'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { Icon } from '@/ui/Icon/Icon'
import { Picture } from '@/ui/platform/Picture'
import { HorizontalGradient } from '@/ui/shared/HorizontalGradient'
import type { LeagueRecord } from '../../api/leagues'

type Colors = readonly [string, string, ...string[]]

const EXCHANGES: Record<string, Colors | undefined> = {
  bitmex: ['#E60F2F', '#1C4FDB'],
  phemex: ['#18C7E6', '#1DB877', '#003499'],
  bitget: ['#1EA2B4', '#0298AC'],
  okex: ['#000000', '#000000'],
  bithumb: ['#FF8A00', '#D72717'],
  bybit: ['#2F281A', '#7A5C1F'],
}
const OTHERS: Colors = ['#001F16', '#001F16']

/** What a league's banner lies on: its own picture, the colours of its exchange or the app's picture. */
export function LeagueBackground({ league }: { league?: LeagueRecord }) {
  const picture = league?.meta?.banner_mobile
  const limit = league?.filter?.exchange
  const exchange = useExchange(limit)?.name ?? ''
  if (picture) {
    return (
      <Picture
        source={getImageUrlSized(picture, '1080')}
        contentFit="cover"
        style={[StyleSheet.absoluteFill, styles.ground]}
      />
    )
  }
  if (!limit) return <LeaguePicture />
  const colors = EXCHANGES[exchange]
  return (
    <HorizontalGradient colors={colors ?? OTHERS} style={StyleSheet.absoluteFill}>
      {colors && <ExchangeLogo exchange={exchange} alt="" iconStyle={styles.logo} />}
    </HorizontalGradient>
  )
}

const LeaguePicture = () => (
  <LinearGradient
    colors={['#0B2E3A', '#0A5C50', '#0AAF82']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={StyleSheet.absoluteFill}
  >
    <View style={[styles.halo, styles.wide]} />
    <View style={[styles.halo, styles.narrow]} />
    <Icon filled name="trophy" size={110} color="#FFFFFF26" style={styles.trophy} />
  </LinearGradient>
)

const styles = StyleSheet.create({
  // The texts on it are white, also until the picture is there.
  ground: { backgroundColor: OTHERS[0] },
  logo: {
    position: 'absolute',
    top: 38,
    right: 15,
    width: 68,
    height: 68,
    marginRight: 0,
    borderRadius: rounded.radius_full,
    opacity: 0.4,
  },
  halo: {
    position: 'absolute',
    borderRadius: rounded.radius_full,
    backgroundColor: '#FFFFFF0D',
  },
  wide: { top: -60, right: -60, width: 260, height: 260 },
  narrow: { top: -15, right: -15, width: 170, height: 170 },
  trophy: { position: 'absolute', top: 15, right: 15 },
})
