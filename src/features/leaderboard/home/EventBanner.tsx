/*
 * Shows an event's picture at the banner's size, on a gradient made from the event's background
 * colour and the theme's. A press reports itself and then opens the event's address.
 */
import { StyleSheet } from 'react-native'
import { getImageUrlSized } from '@/core/images/addresses'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { EventRecord } from '@/features/news/api/events'
import { getBannerColors } from '@/features/news/shared/getBannerColors'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { HorizontalGradient } from '@/ui/shared/HorizontalGradient'
import { useBannerSize } from './useBannerSize'

/** The picture of an event, which leads to its page. */
export function EventBanner({ event }: { event: EventRecord }) {
  const { colors } = useAppTheme()
  const size = useBannerSize()
  const { name, thumbnail, url, background_color } = event

  const open = () => {
    // Only an undefined `url` disables the press. An empty one gets as far as this line and ends
    // here, before an event is sent.
    if (!url) return
    sendEvent('leaderboard__home_top_banner')
    void openWeb(url)
  }

  return (
    <Pressable
      role="link"
      aria-label={name}
      disabled={url === undefined}
      activeOpacity={0.8}
      onPress={open}
      style={styles.box}
    >
      <HorizontalGradient
        colors={getBannerColors(background_color, colors.Background)}
        style={styles.gradient}
      >
        <Picture
          source={getImageUrlSized(thumbnail, '1080')}
          contentFit="contain"
          style={[styles.picture, size]}
        />
      </HorizontalGradient>
    </Pressable>
  )
}

/**
 * The margin of 20 on each side is the same that `useBannerSize` takes off the width, so the two
 * must change together. Where the box is wider than the picture, the picture is centred and the
 * gradient shows beside it.
 */
const styles = StyleSheet.create({
  box: { marginHorizontal: 20, borderRadius: rounded.radius_05 },
  gradient: { alignItems: 'center', borderRadius: rounded.radius_05 },
  picture: { borderRadius: rounded.radius_05 },
})
