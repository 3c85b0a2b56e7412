import { StyleSheet } from 'react-native'
import appLogo from '@/assets/image/app_logo.png'
import { useExchange } from '@/core/exchanges/exchanges'
import { getSymbolUrl } from '@/core/images/addresses'
import { rounded } from '@/core/theme/theme'
import { Picture } from '@/ui/platform/Picture'
import type { LeagueRecord } from '../api/leagues'

/** A league's own picture, else that of the exchange it is limited to, else the app's. */
export function LeagueIcon({ league }: { league: LeagueRecord }) {
  const exchange = useExchange(league.filter?.exchange)
  const address = getSymbolUrl(league.icon) || getSymbolUrl(exchange?.icon)
  return <Picture source={address || appLogo} style={styles.icon} />
}

const styles = StyleSheet.create({
  icon: { width: 36, height: 36, borderRadius: rounded.radius_full },
})
