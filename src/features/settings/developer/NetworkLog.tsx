/*
 * Shows the requests that networkLog holds and opens one of them in a bottom sheet. The list
 * subscribes to the log, so it is drawn again as entries change. A press on a row hands its entry
 * to the sheet, which passes it on to Details. Row and details take the outcome from the same
 * helper, so they agree on it, and the values in the sheet are cut to a fixed length before they
 * are drawn.
 */
import { useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/display/dates'
import { networkLog, type NetworkLogEntry } from '@/core/http/networkLog'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

/** An answer can be megabytes long, and drawing it all would stop the app. */
const SHOWN = 5000

/** Every request since the start, newest first. */
export function NetworkLog() {
  // React compares one snapshot with the next by identity, so networkLog.entries must return the
  // same array until the log changes. A new array at each call would make this render again and
  // again.
  const entries = useSyncExternalStore(networkLog.listen, networkLog.entries)
  const details = useBottomSheetModal<NetworkLogEntry>()
  return (
    <>
      <PageList
        load={{ data: entries, refetch: () => {} }}
        renderItem={({ item }) => <EntryRow entry={item} onPress={() => details.open(item)} />}
        empty={<EmptyView text="No requests. Recording begins with the next start of the app." />}
      />
      <ZelBottomSheetModal sheet={details} isBarVisible snapPoints={['90%']}>
        {entry => (
          <SheetScrollView contentContainerStyle={styles.details}>
            <Details entry={entry} />
          </SheetScrollView>
        )}
      </ZelBottomSheetModal>
    </>
  )
}

/**
 * The error text comes before the status, which is shown only when error is null or undefined: a
 * bare status of 404 gives '404'.
 */
const outcomeOf = ({ status, error }: NetworkLogEntry) => error ?? String(status)
/**
 * A missing status counts as 0 and is therefore not fine. The upper end is open: 204 is drawn as
 * fine, 304 in red.
 */
const isFine = ({ status = 0 }: NetworkLogEntry) => status >= 200 && status < 300

/**
 * Scheme and host are cut from the URL here, to leave the two lines to path and query. Details
 * shows the URL with both.
 */
function EntryRow({ entry, onPress }: { entry: NetworkLogEntry; onPress: () => void }) {
  const { colors } = useAppTheme()
  return (
    <Pressable focusInside underlayColor={colors.Gray07} onPress={onPress} style={styles.row}>
      <Text numberOfLines={2} font="bodySmall">
        {`${entry.method} ${entry.url.replace(/^https?:\/\/[^/]*/, '')}`}
      </Text>
      <View style={styles.figures}>
        <Text
          numberOfLines={1}
          font="caption1"
          color={isFine(entry) ? 'Primary_Shade' : 'Red_Shade'}
          style={styles.outcome}
        >
          {outcomeOf(entry)}
        </Text>
        <Text font="caption1" color="Gray03">
          {`${entry.duration} ms · ${formatDate(new Date(entry.startedAt), 'HH:mm:ss')}`}
        </Text>
      </View>
    </Pressable>
  )
}

/**
 * A string is taken as it is, without added quotes. JSON.stringify returns undefined for
 * undefined, so the dash gives slice a string to work on. The cut comes after the whole value has
 * been turned into text.
 */
const textOf = (value: unknown) =>
  (typeof value === 'string' ? value : (JSON.stringify(value, null, 2) ?? '–')).slice(0, SHOWN)

function Details({ entry }: { entry: NetworkLogEntry }) {
  const parts: [title: string, value: unknown][] = [
    [`${entry.method} · ${outcomeOf(entry)} · ${entry.duration} ms`, entry.url],
    ['Request headers', entry.headers],
    ['Request', entry.requestBody],
    ['Answer', entry.responseBody],
  ]
  // The titles serve as React keys too, so no two parts may have the same one.
  return parts.map(([title, value]) => (
    <View key={title}>
      <Text font="bodySmall" weight="bold">
        {title}
      </Text>
      <Text selectable font="caption1" color="Gray02">
        {textOf(value)}
      </Text>
    </View>
  ))
}

const styles = StyleSheet.create({
  row: {
    gap: spacing.spacing_03,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.spacing_10 },
  outcome: { flexShrink: 1 },
  details: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
})
