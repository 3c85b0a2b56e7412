import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { deviceInfo } from '@/core/device/deviceInfo'
import { openWeb } from '@/core/links/openWeb'
import type { Load } from '@/core/query/useLoad'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { Loaded } from '@/ui/Loaded/Loaded'
import { SidewaysScroll } from '@/ui/shared/SidewaysScroll'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import type { EventRecord } from '../../api/events'
import { TurningStrip } from '../../shared/TurningStrip'
import { EventCard } from './EventCard'

const GAP = spacing.spacing_10

function useCardSize() {
  const width = 0.9 * usePhoneWidth()
  return { width, height: 0.46 * width }
}

/** The campaigns of now: on a phone they turn by themselves, on a tablet they lie side by side. */
export function EventSection({ events }: { events: Load<EventRecord[]> }) {
  const { width } = useCardSize()
  return (
    <View style={styles.section}>
      <Loaded load={events} isPart placeholder={<Holders />}>
        {records =>
          records.length > 0 &&
          (deviceInfo.isTablet ? (
            <Row>
              {records.map(event => (
                <EventItemForTablet key={event.id} event={event} />
              ))}
            </Row>
          ) : (
            <TurningStrip cardWidth={width} gap={GAP}>
              {records.map(event => (
                <EventItemForMobile key={event.id} event={event} />
              ))}
            </TurningStrip>
          ))
        }
      </Loaded>
    </View>
  )
}

function EventItemForMobile({ event }: { event: EventRecord }) {
  const size = useCardSize()
  const { id, name, url } = event
  const open = () => {
    sendEvent('news__event_banner_clicked', { id, name })
    void openWeb(url)
  }
  return <EventCard event={event} {...size} badge={{ top: 23, right: 20 }} onPress={open} />
}

function EventItemForTablet({ event }: { event: EventRecord }) {
  const { id, name, url } = event
  const open = () => {
    void openWeb(url)
    sendEvent('lounge__event', { id, name })
  }
  return (
    <EventCard
      event={event}
      width={320}
      height={150}
      badge={{ top: 10, right: 10 }}
      onPress={open}
    />
  )
}

function Holders() {
  const size = useCardSize()
  return (
    <View style={!deviceInfo.isTablet && styles.dots}>
      <Row>
        {Array.from({ length: 6 }, (_, place) => (
          <Shimmer key={place} {...size} style={styles.holder} />
        ))}
      </Row>
    </View>
  )
}

const Row = ({ children }: { children: ReactNode }) => (
  <SidewaysScroll
    nestedScrollEnabled
    contentContainerStyle={[styles.row, { paddingHorizontal: 0.05 * usePhoneWidth() }]}
  >
    {children}
  </SidewaysScroll>
)

const styles = StyleSheet.create({
  section: { paddingTop: spacing.spacing_15 },
  row: { gap: GAP, paddingBottom: spacing.spacing_10 },
  // As high as the dots that come with the events.
  dots: { paddingBottom: spacing.spacing_15 },
  holder: { borderRadius: rounded.radius_10 },
})
