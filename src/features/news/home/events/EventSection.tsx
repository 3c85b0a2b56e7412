import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { APP_MAX_WIDTH } from '@/core/config/constants'
import { deviceInfo } from '@/core/device/deviceInfo'
import { openWeb } from '@/core/links/openWeb'
import type { Load } from '@/core/query/useLoad'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import type { EventRecord } from '../../api/events'
import { TurningStrip } from '../../shared/TurningStrip'
import { EventCard } from './EventCard'

const WIDTH = 0.9 * APP_MAX_WIDTH
const HEIGHT = 0.46 * WIDTH
const GAP = spacing.spacing_10

/** The campaigns of now: on a phone they turn by themselves, on a tablet they lie side by side. */
export const EventSection = ({ events }: { events: Load<EventRecord[]> }) => (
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
          <TurningStrip cardWidth={WIDTH} gap={GAP}>
            {records.map(event => (
              <EventItemForMobile key={event.id} event={event} />
            ))}
          </TurningStrip>
        ))
      }
    </Loaded>
  </View>
)

function EventItemForMobile({ event }: { event: EventRecord }) {
  const { id, name, url } = event
  const open = () => {
    sendEvent('news__event_banner_clicked', { id, name })
    void openWeb(url)
  }
  return (
    <EventCard
      event={event}
      width={WIDTH}
      height={HEIGHT}
      badge={{ top: 23, right: 20 }}
      onPress={open}
    />
  )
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

const Holders = () => (
  <Row>
    {Array.from({ length: 6 }, (_, place) => (
      <Shimmer key={place} width={WIDTH} height={HEIGHT} style={styles.holder} />
    ))}
  </Row>
)

const Row = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  >
    {children}
  </ScrollView>
)

const styles = StyleSheet.create({
  section: { paddingTop: spacing.spacing_15 },
  row: { gap: GAP, paddingHorizontal: 0.05 * APP_MAX_WIDTH, paddingBottom: spacing.spacing_10 },
  holder: { borderRadius: rounded.radius_10 },
})
