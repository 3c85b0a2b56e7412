/*
 * Turns the loaded events into banners, or into nothing. While there is neither data nor a
 * failure, three shimmering banners hold the place; a failure without data, or data without an
 * event for this page, leaves the section out. Tablets get a row to scroll by hand, other devices
 * the TurningStrip. Placeholders, strip and banners all take their width from the same hook, and
 * the styles undo the page's margin so that banners can slide out to the edges.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { deviceInfo } from '@/core/device/deviceInfo'
import { openWeb } from '@/core/links/openWeb'
import type { Load } from '@/core/query/useLoad'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { EventRecord } from '@/features/news/api/events'
import { EventPicture } from '@/features/news/shared/EventPicture'
import { getBannerColors } from '@/features/news/shared/getBannerColors'
import { TurningStrip } from '@/features/news/shared/TurningStrip'
import { Pressable } from '@/ui/platform/Pressable'
import { HorizontalGradient } from '@/ui/shared/HorizontalGradient'
import { SidewaysScroll } from '@/ui/shared/SidewaysScroll'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/**
 * Shared by the scrolled row and the TurningStrip, so that banners stand equally far apart in
 * both.
 */
const GAP = spacing.spacing_10

/**
 * The width between the page's margins, one on each side. It belongs together with the negative
 * margin and the padding in the styles below: change one spacing without the others and the
 * banners no longer line up with the page.
 */
const useBannerWidth = () => usePhoneWidth() - 2 * spacing.spacing_20

/** Banners, which turn by themselves on a phone. They may stay away: nobody misses them. */
export function AccountAnnouncementsEvent({ events }: { events: Load<EventRecord[]> }) {
  const { data, failure } = events
  // Read before the early returns, as a hook has to run on every render.
  const width = useBannerWidth()
  // Data is asked for first, so a failure that comes along with data doesn't take the banners
  // away.
  if (!data) {
    if (failure) return null
    return (
      <Row>
        {Array.from({ length: 3 }, (_, place) => (
          <Shimmer key={place} width={width} height={65} style={styles.banner} />
        ))}
      </Row>
    )
  }
  // Without this filter and the check after it, an empty strip would still take up its top
  // padding.
  const shown = data.filter(event => event.show_on_account_page)
  if (shown.length === 0) return null
  const banners = shown.map(event => <Banner key={event.id} event={event} />)
  return deviceInfo.isTablet ? (
    <Row>{banners}</Row>
  ) : (
    <View style={styles.strip}>
      <TurningStrip cardWidth={width} gap={GAP}>
        {banners}
      </TurningStrip>
    </View>
  )
}

function Banner({ event }: { event: EventRecord }) {
  const { colors } = useAppTheme()
  // The picture keeps a ratio of 64 to 13: a banner 320 wide is 320 * 13 / 64 = 65 high, the
  // height of the placeholders.
  const width = useBannerWidth()
  const { id, name, thumbnail, url, background_color } = event
  // Can't be pressed without a url, since the Pressable is disabled then. The result of openWeb is
  // dropped on purpose: nothing here waits for the page to open.
  const open = () => {
    sendEvent('account__announcement_event_banner_clicked', { id, name })
    void openWeb(url)
  }
  return (
    <Pressable
      role="link"
      aria-label={name}
      disabled={!url}
      activeOpacity={0.8}
      onPress={open}
      style={styles.banner}
    >
      {/* Some pictures are only what stands on it. */}
      <HorizontalGradient
        colors={getBannerColors(thumbnail ? background_color : [], colors.Gray08)}
      >
        <EventPicture name={name} picture={thumbnail} width={width} height={(width * 13) / 64} />
      </HorizontalGradient>
    </Pressable>
  )
}

/**
 * Holds the placeholders on every device, and the banners themselves on tablets.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <SidewaysScroll style={styles.strip} contentContainerStyle={styles.row}>
    {children}
  </SidewaysScroll>
)

const styles = StyleSheet.create({
  // From edge to edge, where the rest of the page keeps its distance.
  strip: { marginHorizontal: -spacing.spacing_20, paddingTop: spacing.spacing_10 },
  row: { gap: GAP, paddingHorizontal: spacing.spacing_20 },
  banner: { borderRadius: rounded.radius_10, overflow: 'hidden' },
})
