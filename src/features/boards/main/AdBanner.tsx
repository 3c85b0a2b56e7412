/*
 * Draws one ad as a pill-shaped banner and opens its page when pressed. A press first checks how
 * far the board is scrolled, then reports the ad, and opens the address only if there is one.
 * Addresses of the points page get the user's id added on the way.
 */
import { StyleSheet } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { getSymbolUrl } from '@/core/images/addresses'
import { openWeb } from '@/core/links/openWeb'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { AD_HEIGHT } from '@/features/rankings/shared/layout'
import { Picture } from '@/ui/platform/Picture'
import type { AdRecord } from '../api/ads'
import { ZelBanner } from '../shared/ZelBanner'

/** The page of the user's points has to be told whose they are. */
const POINTS_PAGE = '/account/point'

function openAd(address: string) {
  // The id is read at the time of the press, outside React, so it is that of whoever is signed in
  // by then.
  const userId = signedInId()
  if (!userId || !address.includes(POINTS_PAGE)) return openWeb(address, false)
  // An address that has a query already is carried on with "&". For a user u1, "/account/point"
  // ends in "?id=u1", and "/account/point?a=1" in "&id=u1".
  return openWeb(`${address}${address.includes('?') ? '&' : '?'}id=${userId}`)
}

type Props = {
  ad: AdRecord
  /** How far the board below is scrolled. */
  scrollY: SharedValue<number>
}

export function AdBanner({ ad, scrollY }: Props) {
  const { colors, scheme } = useAppTheme()
  const { id, title, description, thumbnail, background, mobile_url } = ad
  // One colour for either scheme is enough to count as the ad's own. The theme's tint is used only
  // if both are absent.
  const hasColor = Boolean(background?.light || background?.dark)

  const press = () => {
    // By then the board has moved up over most of it.
    if (scrollY.get() > AD_HEIGHT) return
    sendEvent('rank__ad', { id, title, desc: description })
    if (mobile_url) void openAd(mobile_url)
  }

  // A title without a description may run over two lines, and with one it has to leave the second
  // line to it.
  return (
    <ZelBanner
      id={id}
      icon={thumbnail ? <Picture source={getSymbolUrl(thumbnail)} style={styles.icon} /> : null}
      title={title}
      titleLines={description ? 1 : 2}
      subTitle={description}
      onPress={press}
      containerStyle={[
        styles.pill,
        { backgroundColor: hasColor ? background?.[scheme] : colors.Blue_Tint01 },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  icon: { width: 22, height: 22 },
  pill: {
    height: AD_HEIGHT,
    paddingHorizontal: spacing.spacing_20,
    borderRadius: rounded.radius_full,
  },
})
